import type { vorlane_pt } from '#messages';
import type { CurrencyItem } from '#src/Const/coins';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { ChangeWait } from './ChangeWait';
import { ChatStore } from './ChatStore';
import { Currencies } from './Currencies';
import { ExpPool } from './ExpPool';
import { getCopyChallengeNum } from './entriesLeft';
import * as experience from './experience';
import { GameLogin } from './GameLogin';
import * as gainBubbles from './gainBubbles';
import { Heartbeat } from './Heartbeat';
import * as masterOrders from './masterOrders';
import { OpenFunctions } from './OpenFunctions';
import { type HpShares, PlayerState } from './PlayerState';
import { type OnDone, ServerLink } from './ServerLink';

/** The core of the player: login to the game server, what the player owns, and what is open to him. */
export class YMainModule implements AppModule {
  static readonly _name = 'YMain';
  private readonly heartbeat = new Heartbeat();
  private readonly link = new ServerLink(this.heartbeat);
  readonly login = new GameLogin(this.link, this.heartbeat);
  private readonly currencies = new Currencies();
  private readonly player = new PlayerState(this.currencies);
  private readonly pool = new ExpPool();
  private readonly functions = new OpenFunctions();
  private readonly wait = new ChangeWait();
  readonly chat = new ChatStore();

  // The login
  readonly connectSvr = (server: number, cb: OnDone) => this.login.connectSvr(server, cb);
  readonly GetServerInfo = (server: number, cb?: OnDone) => this.link.GetServerInfo(server, cb);
  readonly connectNet = (cb?: OnDone) => this.link.connectNet(cb);
  readonly doBeforeLoginGame = () => this.login.doBeforeLoginGame();
  readonly loginSvr = (isFirst: boolean, cb?: OnDone) => this.login.loginSvr(isFirst, cb);
  readonly createPlayer = (nickName: string, hero: number, cb?: OnDone) =>
    this.login.createPlayer(nickName, hero, cb);
  readonly doAfterLoginGame = (roleInfo: vorlane_pt.Pt_RoleInfo) => this.login.doAfterLoginGame(roleInfo);
  readonly showScene = () => this.login.showScene();
  readonly isNewPlayer = () => this.login.isNewPlayer;
  readonly StartHeartBeat = () => this.heartbeat.start();
  readonly startEmptyHeartBeat = () => this.heartbeat.loop(true);
  readonly hearBeatLoop = (isEmpty?: boolean) => this.heartbeat.loop(isEmpty);
  readonly showNetCloseTips = (content?: string) => this.link.showNetCloseTips(content);

  // The player
  /** Where a head picture is missing. */
  readonly default_skin = 'uiRes/headicon/head_icon.png';
  readonly fightPowerChange = this.player.fightPowerChange;
  readonly onSelfTeamHpChange = this.player.onSelfTeamHpChange;
  readonly initPlayer = (roleInfo: vorlane_pt.Pt_RoleInfo | null) => this.player.initPlayer(roleInfo);
  readonly _listenPowerChange = () => this.player._listenPowerChange();
  readonly set_nickName = (name: string) => {
    this.player.nickName = name;
  };
  readonly set_headiconId = (id: number) => {
    this.player.headiconId = id;
  };
  readonly set_fightPower = (power: number) => this.player.set_fightPower(power);
  readonly set_hp_perc = (shares: HpShares) => this.player.set_hp_perc(shares);
  readonly resetHp = () => this.player.resetHp();

  // What he owns
  readonly coinItemChange = this.currencies.coinItemChange;
  readonly coinGain = this.currencies.coinGain;
  readonly listenCurrencyChange = () => this.currencies.listenCurrencyChange();
  readonly getCoinById = (type: number | null | undefined) => this.currencies.getCoinById(type);
  readonly getCurrencyItemByType = (type: number) => this.currencies.getCurrencyItemByType(type);
  readonly getCurrencyItemByTypes = (types: readonly number[]) =>
    this.currencies.getCurrencyItemByTypes(types);
  readonly setCoinsShow = (types: readonly number[]) => this.currencies.setCoinsShow(types);
  readonly addAssets = (type: number, old: number, now: number) => this.currencies.addAssets(type, old, now);
  readonly showAwardView = gainBubbles.showAwardView;
  readonly stopAssets = gainBubbles.stopAssets;

  // Experience that no hero has taken yet
  readonly poolExpChange = this.pool.poolExpChange;
  readonly set_expPool = (experience: number) => this.pool.set_expPool(experience);
  readonly getExpPoolMax = () => this.pool.getExpPoolMax();
  readonly getExpPoolRoom = () => this.pool.getExpPoolRoom();
  readonly checkExpPoolisFull = () => this.pool.checkExpPoolisFull();
  readonly checkExpPoolisFull2 = () => this.pool.checkExpPoolisFull2();
  readonly hasPoolDot = () => this.pool.hasDot();
  readonly tipExpPoolisFull = experience.tipExpPoolisFull;
  readonly tipExpPoolFull = experience.tipExpPoolFull;
  readonly showExpPool = experience.showExpPool;
  readonly showExpCard = experience.showExpCard;
  readonly showExpBaby = experience.showExpBaby;
  readonly showExpPop = experience.showExpPop;

  // What is open to him
  readonly get_is_open = (view: number) => this.functions.get_is_open(view);
  readonly set_is_open = (view: number, isOpen: boolean | null | undefined) =>
    this.functions.set_is_open(view, isOpen);
  readonly set_view_open = (view: number, isOpen: boolean) => this.functions.set_view_open(view, isOpen);
  readonly filterOpenViewIds = (views: readonly number[] | null | undefined) =>
    this.functions.filterOpenViewIds(views);
  readonly isLimit = (level: number, heroes: number) => this.functions.isLimit(level, heroes);
  readonly isOpen = (func: number) => this.functions.isOpen(func);
  readonly isOpen2 = (func: number) => this.functions.isOpen2(func);
  readonly allFuncIsOpenInit = () => this.functions.allFuncIsOpenInit();
  readonly getCopyChallengeNum = getCopyChallengeNum;

  // While the scene changes
  readonly showChangeWait = () => this.wait.showChangeWait();
  readonly updateWaitViewContent = (content: string, alpha?: number) =>
    this.wait.updateWaitViewContent(content, alpha);
  readonly hideChangeWait = () => this.wait.hideChangeWait();

  // Game masters
  readonly SendGMOrderProto = masterOrders.SendGMOrderProto;
  readonly SendGetGMLoadInfo = masterOrders.SendGetGMLoadInfo;

  get accountId(): number {
    return m.login.account_id;
  }

  get curServer(): Registry['login']['curServer'] {
    return m.login.curServer;
  }

  get gameServerIP(): string {
    return this.link.gameServerIP;
  }

  /** Whether the first scene shows. */
  get isLoginEnd(): boolean {
    return this.login.isEnd;
  }

  /** The game can't go on, and says so. */
  get isReloadShown(): boolean {
    return this.link.isReloadShown;
  }

  /** Absent until the player is logged in. */
  get plyId(): number | undefined {
    return this.player.plyId;
  }

  get nickName(): string {
    return this.player.nickName;
  }

  get headiconId(): number {
    return this.player.headiconId;
  }

  get fightPower(): number | undefined {
    return this.player.fightPower;
  }

  get hp_perc(): HpShares {
    return this.player.hp_perc;
  }

  get goldCoin(): number {
    return this.currencies.goldCoin;
  }

  get Diamond(): number {
    return this.currencies.Diamond;
  }

  get honner(): number {
    return this.currencies.honner;
  }

  get coinItems(): CurrencyItem[] {
    return this.currencies.coinItems;
  }

  /** Kinds of currency in the top bar. */
  get coins(): readonly number[] {
    return this.currencies.coins;
  }

  get expPool(): number | undefined {
    return this.pool.expPool;
  }

  /** Whether the loading view of the start-up covers the screen. */
  get isPreloading(): boolean {
    return this.wait.isPreloading;
  }

  start(): void {}
  afterStart(): void {
    this.coinGain.add(this.showAwardView);
  }
  stop(): void {}

  /** Called where a red dot has changed; the buttons see it by themselves. */
  refreshBtnRedDotVisible(): void {}
}

declare global {
  interface Registry {
    YMain: YMainModule;
  }
}
