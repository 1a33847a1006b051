import { HelpPopUpViewLayout } from '#layouts/Scenes/HelpPopUp/HelpPopUpView';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';
import { PopupView } from '../Common/pages/PopupView';

/** Height that title and edges take, and the most that the window may have. */
const frame = 148;
const highest = 980;

/** Tells the rules of a feature. */
export class HelpPopUpView extends PopupView<HelpPopUpViewLayout> {
  static readonly _name = 'HelpPopUpView';
  static readonly layout = HelpPopUpViewLayout;

  /** An empty text leaves what was there before. */
  override onUpdateUI([title, text]: readonly string[]): void {
    const { ui } = this;
    if (title) ui.title.text = title;
    if (text) ui.context.markup = convertAll(text);
    ui.contentBg.height = Math.min(ui.context.height + frame, highest);
  }
}
