import { realClock } from '#engine';
import { GAME_OVER_EVENT } from '#src/Const/playerEvents';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { SocketEventType } from '#src/Torv/TorvCore/Net/WebSkNet';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { Heartbeat } from './Heartbeat';

export type OnDone = (isOk: boolean) => void;

export const notConnected = '连接服务器失败';

/** What the account server answers to somebody whose login no longer holds. */
const expired = 6;

/** The line to the game server: where it is, the socket, and what is said when it breaks. */
export class ServerLink {
  /** The game can't go on, and says so. */
  isReloadShown = false;
  private gameSvrHost = '';
  private gameSvrPort = '';
  private login_token = '';
  /** Whether the present socket has opened. */
  private isOnline = false;

  constructor(private readonly heartbeat: Pick<Heartbeat, 'stop'>) {}

  get gameServerIP(): string {
    return this.gameSvrHost;
  }

  /** Lets this account log in once; for nobody else to see. */
  get token(): string {
    return this.login_token;
  }

  /** Asks the account server where the game server is. */
  GetServerInfo(svr_id: number, cb?: OnDone): void {
    const wss = m.netMgr.isHttps ? 1 : 0;
    const { envDesc: type, game_channel_id } = m.env.env;
    const choice = { account_id: m.login.account_id, ser_id: svr_id, wss, type, game_channel_id } as const;
    m.netMgr.request('Index/User/loginServer', choice, ({ data }, error) => {
      const server = error ? undefined : data?.data;
      if (server?.ip) {
        this.gameSvrHost = server.ip;
        this.gameSvrPort = wss ? '' : String(server.port ?? '');
        this.login_token = server.token;
      } else if (!error) showTipsDownToUp(notConnected, 30, true);
      if (data?.status?.code === expired) m.login.expire();
      cb?.(Boolean(server?.ip));
    });
  }

  /** Every later error of the socket calls back with false again. */
  connectNet(cb?: OnDone): void {
    if (!this.gameSvrHost) {
      console.error('游戏服务器信息为空');
      cb?.(false);
      return;
    }
    m.netMgr.setNetUrl(this.gameSvrHost, this.gameSvrPort);
    this.isOnline = false;
    realClock.once(m.netMgr.timeOut, this, this.giveUp);
    m.netMgr.connectNet((isOk) => {
      realClock.clear(this, this.giveUp);
      this.isOnline ||= isOk;
      cb?.(isOk);
    });
  }

  /** From now on the player hears when he is cut off. */
  watch(): void {
    m.netMgr.getNet()?.onSkEvent(SocketEventType.ON_CLOSE, this.onClose, false, this);
    hear(10010004, () => this.showNetCloseTips('您的账号已在其他设备登录，请重新登录'));
  }

  /** Says that the connection is lost, which only a reload mends. The first reason stays on the screen. */
  showNetCloseTips(content = '很抱歉,网络已经断开,请刷新重启'): void {
    if (this.isReloadShown) return;
    this.isReloadShown = true;
    m.gEventMgr.event(GAME_OVER_EVENT);
    const sureBtn = { btnName: '刷新', cb: () => location.reload() };
    void m.common_tips.showTipsDialog({ content, sureBtn, isFinal: true });
  }

  /** A socket that is closed while it connects reports an error. */
  private giveUp(): void {
    m.netMgr.getNet()?.disconnect();
  }

  private onClose(event: CloseEvent): void {
    if (!this.isOnline) return;
    this.heartbeat.stop();
    ELog.e('The game server closed the connection', event.code, event.reason);
    this.showNetCloseTips();
  }
}
