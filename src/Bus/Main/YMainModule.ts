import type { vorlane_pt } from '#messages';
import { LOGIN_END_EVENT } from '#src/Const/playerEvents';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import type { RequestOf } from '#src/Torv/TorvCore/Net/INet';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { FIELD_VIEW_ID } from '../const/homeViews';
import { WaitChangeUIView } from '../preloading/WaitChangeUIView';
import { ChatStore } from './ChatStore';
import type { CurrencyGain } from './Currencies';
import * as experience from './experience';
import { GameLogin } from './GameLogin';
import { AssetsAwardView } from './UI/AssetsAwardView';

/** The core of the player: login to the game server, what the player owns, and what is open to him. */
export class YMainModule extends GameLogin implements AppModule {
  static readonly _name = 'YMain';
  readonly chat = new ChatStore();
  readonly showExpPool = experience.showExpPool;
  readonly showExpCard = experience.showExpCard;
  readonly showExpBaby = experience.showExpBaby;
  readonly showExpPop = experience.showExpPop;
  readonly tipExpPoolisFull = experience.tipExpPoolisFull;
  readonly tipExpPoolFull = experience.tipExpPoolFull;
  private _isLoginEnd = false;

  start(): void {}
  afterStart(): void {
    this.coinGain.add(this.showAwardView, this);
  }
  stop(): void {}

  get isLoginEnd(): boolean {
    return this._isLoginEnd;
  }

  /** Settles when the first scene shows; without its files the player has to load anew. */
  async showScene(): Promise<void> {
    await m.main_m.openViewById(FIELD_VIEW_ID);
    if (m.main_m.curViewState === undefined) {
      m.env.showFailure();
      return;
    }
    m.resMgr.startGc();
    this._isLoginEnd = true;
    m.gEventMgr.event(LOGIN_END_EVENT);
  }

  /** Whether the loading view of the start-up covers the screen. */
  get isPreloading(): boolean {
    return m.preLoad.isShowLoading();
  }

  /** Keeps touches away until `hideChangeWait`. */
  async showChangeWait(): Promise<void> {
    if (!this.isPreloading) await m.uiMgr.showUI(WaitChangeUIView);
  }

  updateWaitViewContent(content: string, alpha?: number): void {
    m.uiMgr.updateUI(WaitChangeUIView, { content, alpha });
  }

  hideChangeWait(): void {
    m.uiMgr.closeUI(WaitChangeUIView);
  }

  /** Called where a red dot has changed; the buttons see it by themselves. */
  refreshBtnRedDotVisible(): void {}

  /** Lets a gain rise over the screen. */
  showAwardView(gain: CurrencyGain): void {
    void openWith(AssetsAwardView, gain);
  }

  stopAssets(): void {
    if (m.uiMgr.isShowing(AssetsAwardView)) m.uiMgr.getUI(AssetsAwardView)?.deleteAllPop();
  }

  /** Gives an order of game masters; the caller reads the result. */
  SendGMOrderProto(gmOrder: RequestOf<10000001>, cb: (reply: vorlane_pt.Sc_10000001) => void): void {
    m.netMgr.request(10000001, gmOrder, ({ data }) => cb(data));
  }

  /** Asks for the saved states of the player. */
  async SendGetGMLoadInfo(cb: (reply: vorlane_pt.Sc_10000004) => void): Promise<void> {
    const answer = await ask(10000004, { id: 1 });
    if (answer.ok) cb(answer.data);
    else explain(answer);
  }
}

declare global {
  interface Registry {
    YMain: YMainModule;
  }
}
