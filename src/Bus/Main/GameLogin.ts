import { realClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { GAME_OVER_EVENT } from '#src/Const/playerEvents';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { SocketEventType } from '#src/Torv/TorvCore/Net/WebSkNet';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { Heartbeat } from './Heartbeat';
import { type LoginHooks, runAfterLogin, runBeforeLogin } from './loginHooks';
import { OpenFunctions } from './OpenFunctions';

type OnDone = (isOk: boolean) => void;

const notConnected = '连接服务器失败';

/** Result of a login to a server on which the account has no player. */
const noPlayer = 100;

/** What the account server and the game server answer to somebody whose login no longer holds. */
const expired = { account: 6, game: 4 } as const;

/** The way from the chosen server to a player who is logged in. */
export class GameLogin extends OpenFunctions {
  /** What the features do around the login; the entry hands it in. */
  loginHooks: readonly LoginHooks[] = [];
  private gameSvrHost = '';
  private gameSvrPort = '';
  /** Lets this account log in once; for nobody else to see. */
  private login_token = '';
  private _isNewPlayer = false;
  private hasHooks = false;
  /** The game can't go on, and says so. */
  isReloadShown = false;
  /** Whether the present socket has opened. */
  private isOnline = false;
  private readonly heartbeat = new Heartbeat();

  get accountId(): number {
    return m.login.account_id;
  }

  get curServer(): Registry['login']['curServer'] {
    return m.login.curServer;
  }

  get gameServerIP(): string {
    return this.gameSvrHost;
  }

  /** Whether the account had no player on this server. */
  isNewPlayer(): boolean {
    return this._isNewPlayer;
  }

  /** Connects to a server. Every later error of the socket calls back with false again. */
  connectSvr(svr_id: number, cb: OnDone): void {
    this.GetServerInfo(svr_id, (hasInfo) => {
      if (!hasInfo) {
        cb(false);
        return;
      }
      this.connectNet((isOk) => {
        if (isOk) this.doBeforeLoginGame();
        cb(isOk);
        if (!isOk) showTipsDownToUp(notConnected, 30, true);
      });
    });
  }

  /** Asks the account server where the game server is. */
  GetServerInfo(svr_id: number, cb?: OnDone): void {
    const wss = m.netMgr.isHttps ? 1 : 0;
    const { envDesc: type, game_channel_id } = m.env.env;
    const choice = { account_id: this.accountId, ser_id: svr_id, wss, type, game_channel_id } as const;
    m.netMgr.request('Index/User/loginServer', choice, ({ data }, error) => {
      const server = error ? undefined : data?.data;
      if (server?.ip) {
        this.gameSvrHost = server.ip;
        this.gameSvrPort = wss ? '' : String(server.port ?? '');
        this.login_token = server.token;
      } else if (!error) showTipsDownToUp(notConnected, 30, true);
      if (data?.status?.code === expired.account) m.login.expire();
      cb?.(Boolean(server?.ip));
    });
  }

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

  /** Lets the features listen to what the server pushes from the login on; once a run, listeners outlive a socket. */
  doBeforeLoginGame(): void {
    if (this.hasHooks) return;
    this.hasHooks = true;
    m.netMgr.getNet()?.onSkEvent(SocketEventType.ON_CLOSE, this.onClose, false, this);
    m.netMgr.on(10010004, () => this.showNetCloseTips('您的账号已在其他设备登录，请重新登录'));
    runBeforeLogin(this.loginHooks);
  }

  /** Logs in to the game server. An account without a player succeeds too, and then has to create one. */
  async loginSvr(_isFirst: boolean, cb?: OnDone): Promise<void> {
    const answer = await ask(10010001, this.account);
    if (!answer.timedOut) this.startEmptyHeartBeat();
    const player = answer.ok ? answer.data.role_info : null;
    if (player) this.doAfterLoginGame(player);
    else if (answer.code === noPlayer) this._isNewPlayer = true;
    else {
      explain({ ...answer, ok: false });
      if (answer.code === expired.game) m.login.expire();
      cb?.(false);
      return;
    }
    cb?.(true);
  }

  /** Creates the player; the login has to be repeated afterwards. */
  async createPlayer(nickName: string, hero_id: number, cb?: OnDone): Promise<void> {
    const answer = await ask(10010002, { ...this.account, nickname: nickName, hero_id });
    explain(answer);
    cb?.(answer.ok);
  }

  doAfterLoginGame(roleInfo: vorlane_pt.Pt_RoleInfo): void {
    runAfterLogin(this.loginHooks, roleInfo);
  }

  StartHeartBeat(): void {
    this.heartbeat.start();
  }

  startEmptyHeartBeat(): void {
    this.hearBeatLoop(true);
  }

  hearBeatLoop(isEmpty = false): void {
    this.heartbeat.loop(isEmpty);
  }

  /** Says that the connection is lost, which only a reload mends. The first reason stays on the screen. */
  showNetCloseTips(content = '很抱歉,网络已经断开,请刷新重启'): void {
    if (this.isReloadShown) return;
    this.isReloadShown = true;
    m.gEventMgr.event(GAME_OVER_EVENT);
    const sureBtn = { btnName: '刷新', cb: () => location.reload() };
    void m.common_tips.showTipsDialog({ content, sureBtn, isFinal: true });
  }

  /** Who asks the game server to log in or to create a player. */
  private get account() {
    const { game_channel_id, channel_id } = m.env.env;
    return { account_id: this.accountId, token: this.login_token, game_channel_id, channel_id };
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
