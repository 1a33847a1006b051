import { MainViewLayout } from '#layouts/Scenes/MainView';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { MainViewState } from '../../const/MainViewState';
import { BtnLocalType } from '../../const/mainButtons';
import type { ChatLine } from '../ChatStore';
import { MainButtonsView } from './MainButtonsView';
import { ShortChat } from './ShortChat';

/** The main screen: it stands before the city or the field. Nothing of it shows before other scenes. */
export class TopFrameUIView extends MainButtonsView {
  static readonly _name = 'TopFrameUIView';
  static readonly layout = MainViewLayout;
  /** Signs of the chat's channels. */
  static readonly ress = ['res/atlas/uiRes/chat.atlas'];

  private chat!: ShortChat;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.chat = new ShortChat(this.ui, () => void this._ps.openChatView());
  }

  /** Shows what belongs to a state. */
  changeShowByState(state: MainViewState): void {
    const { ui } = this;
    const isHome = state !== MainViewState.NONE;
    ui.visible = isHome;
    for (const part of [ui.map, ui.mapBox, ui.goChallenge_box]) part.visible = state === MainViewState.FIELD;
    ui.previewBtn.visible = false;
    this.followField(state);
    this.closeMoreBox();
    if (isHome) this._ps.updateBtnByLocal(BtnLocalType.stongerBtn);
    this.updateHandUpInfoShow();
    m.YMain.resetHp();
  }

  get hasPopup(): boolean {
    return this.ui.moreBox.visible || this.ui.output.visible;
  }

  /** Places a view of another feature on the main screen. */
  setTipsUI(view: UIPanel): void {
    view.onShow();
    this.ui.tipsRoot.addChild(view.ui);
  }

  refreshShortChat(lines: readonly ChatLine[]): void {
    this.chat.show(lines);
  }

  setShortChatVisible(isVisible: boolean): void {
    this.ui.chat_area_short.visible = isVisible;
  }
}
