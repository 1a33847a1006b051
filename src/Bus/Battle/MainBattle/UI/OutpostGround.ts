import { OutpostGroundLayout } from '#layouts/Scenes/Main/OutpostGround';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** The outpost with the squad, behind the main screen. */
export class OutpostGround extends UIPanel<OutpostGroundLayout> {
  static readonly _name = 'OutpostGround';
  static readonly layout = OutpostGroundLayout;
  override layerType = LayerType.D3SceneLayer;

  override afterShow(): void {
    super.afterShow();
    const heroes = m.role_m.getRolesArr() ?? [];
    this.ui.squad.data = Object.fromEntries(
      heroes.map(({ role_id, index }) => [`hero${index + 1}`, m.st.getHeroBodyPic(role_id)]),
    );
  }
}
