import { type Label, set } from '#engine';
import { Story_SelectRoleLayout } from '#layouts/Scenes/Story/Story_SelectRole';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { StoryUI } from './StoryUI';

/** Stage units between the feet of a candidate and his name. */
const gap = 20;

/** Names of those who could answer, each under his feet. */
export class StoryUI_SelectRole extends UIPanel<Story_SelectRoleLayout> {
  static readonly _name = 'StoryUI_SelectRole';
  static readonly layout = Story_SelectRoleLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  override afterInit(): void {
    for (const [i, label] of this.names.entries()) {
      label.on('click', () => m.uiMgr.getUI(StoryUI)?.tapPrompt(i), this);
    }
  }

  /** Takes the ids of their rows, in the order in which the story lets them be tapped. */
  override onUpdateUI(ids?: readonly number[]): void {
    const scene = m.ecsCtrl.getCurScene();
    for (const [i, label] of this.names.entries()) {
      const id = ids?.[i];
      label.text = m.st.getMosterName(id) ?? '';
      const model = id ? m.story_m.getIEntities(id)[0]?.node : undefined;
      if (!model || !scene) continue;
      const { x, y } = scene.covertD3PointToD2Point(model.Pos);
      set(label, { x, y: y + gap });
    }
  }

  private get names(): readonly Label[] {
    const { name1, name2, name3, name4, name5 } = this.ui;
    return [name1, name2, name3, name4, name5];
  }
}
