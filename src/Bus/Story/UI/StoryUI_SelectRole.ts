import { Story_SelectRoleLayout } from '#layouts/Scenes/Story/Story_SelectRole';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** Names of those who could answer, over the scene in which they stand. */
export class StoryUI_SelectRole extends UIPanel<Story_SelectRoleLayout> {
  static readonly _name = 'StoryUI_SelectRole';
  static readonly layout = Story_SelectRoleLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  /** Takes the ids of their rows. */
  override onUpdateUI(ids?: readonly number[]): void {
    const { name1, name2, name3, name4, name5 } = this.ui;
    for (const [i, label] of [name1, name2, name3, name4, name5].entries()) {
      label.text = m.st.getMosterName(ids?.[i]) ?? '';
    }
  }
}
