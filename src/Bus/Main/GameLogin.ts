import type { vorlane_pt } from '#messages';
import { FIELD_VIEW_ID } from '#src/Const/homeViews';
import { LOGIN_END_EVENT } from '#src/Const/playerEvents';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { Heartbeat } from './Heartbeat';
import { type LoginHooks, runAfterLogin, runBeforeLogin } from './loginHooks';
import { notConnected, type OnDone, type ServerLink } from './ServerLink';

/** Result of a login to a server on which the account has no player. */
const noPlayer = 100;

/** Result of a creation for an account that has a player on this server. */
const playerExists = 15;

/** What the game server answers to somebody whose login no longer holds. */
const expired = 4;

/** The way from the chosen server to the first scene. */
export class GameLogin {
  /** What the features do around the login; the entry hands it in. */
  hooks: readonly LoginHooks[] = [];
  /** Whether the account had no player on this server. */
  isNewPlayer = false;
  /** Whether the first scene shows. */
  isEnd = false;
  private hasHooks = false;

  constructor(
    private readonly link: ServerLink,
    private readonly heartbeat: Pick<Heartbeat, 'loop'>,
  ) {}

  /** Connects to a server. Every later error of the socket calls back with false again. */
  connectSvr(svr_id: number, cb: OnDone): void {
    this.link.GetServerInfo(svr_id, (hasInfo) => {
      if (!hasInfo) {
        cb(false);
        return;
      }
      this.link.connectNet((isOk) => {
        if (isOk) this.doBeforeLoginGame();
        cb(isOk);
        if (!isOk) showTipsDownToUp(notConnected, 30, true);
      });
    });
  }

  /** Lets the features listen to what the server pushes from the login on; once a run, listeners outlive a socket. */
  doBeforeLoginGame(): void {
    if (this.hasHooks) return;
    this.hasHooks = true;
    this.link.watch();
    runBeforeLogin(this.hooks);
  }

  /** Logs in to the game server. An account without a player succeeds too, and then has to create one. */
  async loginSvr(_isFirst: boolean, cb?: OnDone): Promise<void> {
    const answer = await ask(10010001, this.account);
    if (!answer.timedOut) this.heartbeat.loop(true);
    const player = answer.ok ? answer.data.role_info : null;
    if (player) this.doAfterLoginGame(player);
    else if (answer.code === noPlayer) this.isNewPlayer = true;
    else {
      explain({ ...answer, ok: false });
      if (answer.code === expired) m.login.expire();
      cb?.(false);
      return;
    }
    cb?.(true);
  }

  /** Creates the player, if there is none yet; the login has to be repeated afterwards. */
  async createPlayer(nickName: string, hero_id: number, cb?: OnDone): Promise<void> {
    const answer = await askTwice(10010002, { ...this.account, nickname: nickName, hero_id });
    // an earlier answer has come too late: the player is there
    const isOk = answer.ok || answer.code === playerExists;
    if (!isOk) explain(answer);
    cb?.(isOk);
  }

  doAfterLoginGame(roleInfo: vorlane_pt.Pt_RoleInfo): void {
    runAfterLogin(this.hooks, roleInfo);
  }

  /** Settles when the first scene shows; without its files the player has to load anew. */
  async showScene(): Promise<void> {
    await m.main_m.openViewById(FIELD_VIEW_ID);
    if (m.main_m.curViewState === undefined) {
      m.env.showFailure();
      return;
    }
    m.resMgr.startGc();
    this.isEnd = true;
    m.gEventMgr.event(LOGIN_END_EVENT);
  }

  /** Who asks the game server to log in or to create a player. */
  private get account() {
    const { game_channel_id, channel_id } = m.env.env;
    return { account_id: m.login.account_id, token: this.link.token, game_channel_id, channel_id };
  }
}
