import { Module } from '#src/Torv/TorvCore/Module';
import type { GameServerEntry, HttpReply } from '#src/Torv/TorvCore/Net/AccountApi';
import type { NetReply } from '#src/Torv/TorvCore/Net/INet';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { NetReturnCode } from '#src/Torv/TorvCore/Net/NetReturnCode';
import { isArr } from '#src/Torv/TorvCore/utils/TypeUtil';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { noReason } from '../NetModule';
import { loadNeeded } from '../preloading/loadNeeded';
import { isReplaced } from '../preloading/versions';
import { LoginCache } from './LoginCache';
import { LoginProxy, type LoginReply } from './LoginProxy';
import { LoginUIView } from './LoginUIView';
import { NoticeUIView } from './NoticeUIView';
import { defaultDigest } from './passwords';
import { ServerListUIView } from './ServerListUIView';

const backgrounds = ['uiRes/loginBg1.jpg', 'uiRes/loginBg2.jpg', 'uiRes/loginBg3.jpg'];

const loginFiles = [
  ...[LoginUIView, NoticeUIView, ServerListUIView].flatMap(({ layout }) => layout.files),
  'uiRes/common2/ty_lab_tip_bg.png',
];

/** Code of the account API for a name that belongs to somebody. */
const nameTaken = 2;

/** The account side of entering the game: who plays, and on which server. */
export class LoginModule extends Module {
  static readonly _name = 'login';
  readonly cache = new LoginCache();
  readonly proxy = new LoginProxy(this.cache);
  /** Background of the login screen; set once its files have loaded. */
  bgSkin: string | undefined;
  readonly gameNameImg = 'uiRes/login_name.png';
  /** Account of the last login that succeeded. */
  account_id = 0;
  /** The answer to an earlier login no longer matters. */
  private readonly latest = new Latest();
  private isExpired = false;
  /** Server that the player has chosen to enter. */
  enterSevId: number | undefined;
  /** The same server, for those who show its name. */
  curServer: (GameServerEntry & { readonly ser_name: string }) | undefined;

  loadLoginUI(onLoaded: () => void): void {
    const background = backgrounds[Math.floor(Math.random() * backgrounds.length)] ?? '';
    loadNeeded([...loginFiles, this.gameNameImg, background], () => {
      this.bgSkin = background;
      onLoaded();
    });
  }

  showLogin(onShown?: () => void): void {
    void m.uiMgr.showUI(LoginUIView).then(() => {
      const isDevice = m.sdk_m.data?.openid && m.env.env.autoRegiest;
      if (this.isExpired && isDevice) this.loginOpenId(() => {});
      else if (this.isExpired) m.uiMgr.getUI(LoginUIView)?.askAgain();
      else if (isDevice) this.showChooseSvr();
      this.isExpired = false;
      onShown?.();
    });
  }

  /** The servers no longer know who plays: the next time that the login screen shows, it has the player log in. */
  expire(): void {
    this.isExpired = true;
  }

  isViewShow(): boolean {
    return m.uiMgr.isShowing(LoginUIView);
  }

  /** Logs in by the device's id, and registers it first where it is new. */
  loginOpenId(callback: (isOk: boolean) => void): void {
    const name = m.sdk_m.data?.openid ?? '';
    const fail = (reply: NetReply<HttpReply<unknown> | undefined>, error?: string): void => {
      callback(false);
      this.showError(reply, error);
    };
    this.proxy.regestReq(name, defaultDigest, (registered, error) => {
      const code = registered.data?.status?.code;
      if (code !== NetReturnCode.SUCCES && code !== nameTaken) {
        fail(registered, error);
        return;
      }
      this.proxy.loginReq(name, defaultDigest, (reply, error) => {
        if (!this.loginRes(reply.data)) {
          fail(reply, error);
          return;
        }
        this.showChooseSvr();
        callback(true);
      });
    });
  }

  /** Hands on the server that is selected for the account, or null after a refusal, which the player sees. */
  loginPlatform(name: string, digest: string, callback: (server: GameServerEntry | null) => void): void {
    const matters = this.latest.begin();
    this.proxy.loginReq(name, digest, (reply, error) => {
      if (!matters()) {
        callback(null);
        return;
      }
      const isOk = this.loginRes(reply.data);
      const server = (isOk && this.cache.selected) || null;
      if (!isOk) this.showError(reply, error);
      else if (!server) refuse('暂无可进入的服务器，请稍后再试');
      callback(server);
    });
  }

  /** `isTaken` tells that the name belongs to somebody else. */
  registAccount(name: string, digest: string, callback: (isOk: boolean, isTaken: boolean) => void): void {
    const end = (reply: NetReply<HttpReply<unknown> | undefined>, error?: string): void => {
      const code = reply.data?.status?.code;
      if (code === NetReturnCode.SUCCES) tell('注册成功');
      else this.showError(reply, error);
      callback(code === NetReturnCode.SUCCES, code === nameTaken);
    };
    this.proxy.regestReq(name, digest, (reply, error) => {
      if (reply.data?.status?.code !== nameTaken) {
        end(reply, error);
        return;
      }
      // it may be his own: the answer to an earlier try was lost
      this.proxy.loginReq(name, digest, (login) => {
        const code = login.data?.status?.code;
        const isRefused = code !== undefined && code !== NetReturnCode.SUCCES;
        if (isRefused) end(reply, error);
        else end(login);
      });
    });
  }

  /** Takes account and servers from a reply; false for one that is no success. */
  loginRes(reply: LoginReply): boolean {
    if (reply?.status?.code !== NetReturnCode.SUCCES || !isArr(reply.data?.server_list)) return false;
    const { account_id, server_list, total, limit, history_exist } = reply.data;
    this.account_id = account_id;
    this.cache.updateHistServerList(server_list, total, limit, history_exist);
    return true;
  }

  /** Puts the selected server before the player. */
  showChooseSvr(): void {
    if (this.isViewShow()) m.uiMgr.updateUI(LoginUIView, this.cache.selected);
  }

  /** Tells the player why a request has failed. */
  showError({ data }: NetReply<HttpReply<unknown> | undefined>, error?: string): void {
    const text = data?.status ? error || noReason : '网络错误，请检查网络后重试';
    ELog.w(text);
    refuse(text);
  }

  /** Enters a server. While the main part still loads, the start-up connects when it gets there. */
  connectSev(id: number, onWaiting?: () => void): void {
    this.enterSevId = id;
    const { selected } = this.cache;
    if (selected) this.curServer = { ...selected, ser_name: selected.name };
    m.preLoad.showLoading();
    // the page may have waited here while a newer one came
    void isReplaced().then((isOld) => isOld && m.env.showFailure('游戏已更新，请重新加载后继续'));
    if (m.gameLoad) m.gameLoad.connectServer();
    else onWaiting?.();
  }
}

declare global {
  interface Registry {
    login: LoginModule;
  }
}
