import { loader, realClock } from '#engine';
import { addKinds } from '#src/Bus/UE/addKinds';
import { creationStory } from '#src/Const/stories';
import { Module } from '#src/Torv/TorvCore/Module';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { setItem } from '#src/Torv/TorvCore/utils/localItems';

type Done = () => void;

/** ms before a player is created, and between two tries. */
const creationDelay = 2000;

/** Characters that none of the game's texts has: names and talk of players wait for them. */
const rareFonts = ['fonts/more-regular.woff2', 'fonts/more-bold.woff2'];

/** The start-up steps of the main part, from the configuration to the first scene. */
export class GameLoad extends Module {
  static readonly _name = 'gameLoad';
  /** Ends the connecting step; gone once it has. */
  private _connectCb: Done | undefined;
  /** Ends the login step; gone once it has. */
  private loginCb: Done | undefined;
  /** Counts the choices of a server: what comes of an earlier one no longer matters. */
  private attempt = 0;
  /** Ends the last step. */
  private _heroLoadCb: Done | undefined;

  override afterStart(): void {
    m.preLoad.setLoad('initConfig', (done) => this.initConfig(done));
    m.preLoad.setLoad('connectServer', (done) => this.connectServer(done));
    m.preLoad.setLoad('loginServer', (done) => this.loginServer(done));
    m.preLoad.setLoad('loadCreateRole', (done) => this.loadCreateRole(done));
    m.preLoad.setLoad('createRole', (done) => this.createRole(done));
    m.preLoad.setLoad('loadScene', (done) => this.loadScene(done));
    m.preLoad.setLoad('loadHero', (done) => this.loadHero(done));
  }

  initConfig(done: Done): void {
    m.yd3Mgr.customInit();
    m.st.parse();
    m.manifest.addFreeGroup((names) => this.sortFreeGoup(names));
    addKinds();
    m.ueMgr.init();
    done();
  }

  /** Groups without a view first, then views that are always open, then the others as the squad reaches them. */
  sortFreeGoup(names: string[]): void {
    const keys = new Map(names.map((name) => [name, this.openingOf(name)]));
    names.sort((a, b) => (keys.get(a) ?? 0) - (keys.get(b) ?? 0));
  }

  /**
   * Connects to the server that the player has chosen, and goes on to the game login. Called by the step, and again
   * by each choice of a server.
   */
  connectServer(done?: Done): void {
    if (done) this._connectCb = done;
    const { enterSevId } = m.login;
    if (enterSevId === undefined) return;
    if (!this._connectCb && !this.loginCb) {
      m.preLoad.showLoading();
      return;
    }
    this.attempt++;
    m.YMain.connectSvr(enterSevId, (isOk) => {
      if (!isOk) {
        // later, a line that breaks has a message of its own
        if (this._connectCb || this.loginCb) this.backToLogin();
        return;
      }
      setItem('serverid', enterSevId);
      const connected = this._connectCb;
      this._connectCb = undefined;
      if (connected) connected();
      else if (this.loginCb) this.loginServer(this.loginCb);
    });
  }

  /** A login that is refused is repeated after the next choice of a server. */
  loginServer(done: Done): void {
    this.loginCb = done;
    const { attempt } = this;
    void m.YMain.loginSvr(true, (isOk) => {
      if (attempt !== this.attempt) return;
      if (!isOk) {
        this.backToLogin();
        return;
      }
      this.loginCb = undefined;
      // whatever is asked from here on goes over the socket
      loader.hurry();
      m.preLoad.showLoading();
      done();
    });
  }

  loadCreateRole(done: Done): void {
    if (!m.YMain.isNewPlayer()) {
      done();
      return;
    }
    m.audioMgr.preload();
    void m.story_m.getResList([creationStory]).then(([files, , maps]) => {
      this.loadFiles([...m.manifest.getGroupUrls('createRole'), ...files, ...maps], 0.9, done);
    });
  }

  /** Lets a new player create himself while the first scene loads. */
  createRole(done: Done): void {
    ELog.d('createRole');
    if (m.YMain.isNewPlayer()) realClock.once(creationDelay, this, this.createFirstRole, done);
    else done();
  }

  async loadScene(done: Done): Promise<void> {
    const files = await m.battle_m.getFieldFiles();
    this.loadFiles([...m.manifest.getGroupUrls('scene'), ...files], 0.99, done);
  }

  /**
   * Shows the first scene. A new player is logged in only once he is created: whichever comes last, this step or the
   * creation, goes on.
   */
  loadHero(done?: Done): void {
    if (done) this._heroLoadCb = done;
    if (m.YMain.plyId !== undefined && this._heroLoadCb) void this.enter(this._heroLoadCb);
  }

  /** Files of the player's squad, with the effects of its skills. */
  getPreLoadHeroResUrl(): string[] {
    return m.ecsCtrl.getClassFiles(m.role_m.getAllRoleJobId() ?? []);
  }

  private async enter(done: Done): Promise<void> {
    this._heroLoadCb = undefined;
    await gPromise<void>((loaded) => this.loadFiles(this.getPreLoadHeroResUrl(), 0.99, loaded));
    void m.ecsCtrl.initECS();
    await m.YMain.showScene();
    if (!m.YMain.isLoginEnd) return;
    done();
    m.preLoad.hideLoading();
    void m.resMgr.load(rareFonts);
  }

  /** Only while there is still no player, it is tried again. */
  private async createFirstRole(done: Done): Promise<void> {
    if (!(await m.role_m.createFirstRole())) {
      m.env.showFailure();
      return;
    }
    m.preLoad.showLoading();
    this.loginServer(() => {
      if (m.YMain.plyId === undefined) {
        this.createRole(done);
        return;
      }
      done();
      this.loadHero();
    });
  }

  /** `share` of the bar stands for these files. */
  private loadFiles(urls: readonly string[], share: number, done: Done): void {
    m.preLoad.resetProcess();
    const showProgress = (progress: number): void => m.preLoad.updateLoading(progress * share);
    void m.resMgr.load(urls, done, showProgress);
  }

  private backToLogin(): void {
    m.preLoad.hideLoading();
    m.login.showLogin();
  }

  /** When a group's view opens: number of heroes and their level in one number. */
  private openingOf(group: string): number {
    const [, viewId] = group.split('_');
    if (!viewId) return 0;
    const funcId = m.st.table.cfg_uiview?.rows.get(viewId)?.func_id;
    const [heroes, level] = m.st.table.cfg_functionopen?.rows.get(String(funcId))?.lvl_num ?? [0, 1];
    return heroes * 10_000 + level;
  }
}

declare global {
  interface Registry {
    gameLoad: GameLoad;
  }
}
