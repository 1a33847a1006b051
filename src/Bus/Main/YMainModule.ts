import type { vorlane_pt } from '#messages';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import type { RequestOf } from '#src/Torv/TorvCore/Net/INet';
import { D2TweenEffectUtil } from '#src/Torv/TorvEngine/utils/D2TweenEffectUtil';
import { WaitChangeUIView } from '../preloading/WaitChangeUIView';
import { GameLogin } from './GameLogin';
import { OutpostView } from './OutpostView';

/** Raised on the global bus when the first scene shows. */
export const LOGIN_END_EVENT = 'LoginEnd';

/** The core of the player: login to the game server, what the player owns, and what is open to him. */
export class YMainModule extends GameLogin implements AppModule {
  static readonly _name = 'YMain';
  private _isLoginEnd = false;

  start(): void {}
  afterStart(): void {}
  stop(): void {}

  get isLoginEnd(): boolean {
    return this._isLoginEnd;
  }

  /** Settles when the first scene shows; without its files the player has to load anew. */
  async showScene(): Promise<void> {
    if (!(await m.uiMgr.showUI(OutpostView))) {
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

  /** Gives an order of game masters; the caller reads the result. */
  SendGMOrderProto(gmOrder: RequestOf<10000001>, cb: (reply: vorlane_pt.Sc_10000001) => void): void {
    m.netMgr.request(10000001, gmOrder, ({ data }) => cb(data));
  }

  /** Asks for the saved states of the player. */
  async SendGetGMLoadInfo(cb: (reply: vorlane_pt.Sc_10000004) => void): Promise<void> {
    const { ok, data, code } = await ask(10000004, { id: 1 });
    if (ok) cb(data);
    else D2TweenEffectUtil.showTipsDownToUp(m.st.errorCodeTips(code), 26, true);
  }
}

declare global {
  interface Registry {
    YMain: YMainModule;
  }
}
