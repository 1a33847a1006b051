import { HelpPopUpViewLayout } from '#layouts/Scenes/HelpPopUp/HelpPopUpView';
import { LayerType } from '#src/Const/LayerType';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { PopUpWindowComp } from '../Common/PopUpWindowComp';

/** Height that title and edges take, and the most that the window may have. */
const frame = 148;
const highest = 980;

/** Tells the rules of a feature. */
export class HelpPopUpView extends UIPanel<HelpPopUpViewLayout> {
  static readonly _name = 'HelpPopUpView';
  static readonly layout = HelpPopUpViewLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(): void {
    const popup = this.ui.popView.getScript(PopUpWindowComp);
    if (popup) popup.closeCb = () => this.onHide();
  }

  /** An empty text leaves what was there before. */
  override onUpdateUI([title, text]: readonly string[]): void {
    const { ui } = this;
    if (title) ui.title.text = title;
    if (text) ui.context.markup = convertAll(text);
    ui.contentBg.height = Math.min(ui.context.height + frame, highest);
  }
}
