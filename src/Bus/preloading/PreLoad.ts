import { loader, nextFrame, realClock, stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { getItem, setItem } from '#src/Torv/TorvCore/utils/localItems';
import { EGroup } from '../manifest/Manifest';
import { LoadingUIViewV2 } from './LoadingUIViewV2';
import { loadNeeded } from './loadNeeded';
import { askFreshly, enableVersions, loginVersionFile } from './versions';
import { WaitChangeUIView } from './WaitChangeUIView';
import { WayUIView } from './WayUIView';

/** What a step does; it calls `done` once. */
type Load = (done: () => void) => unknown;

/** One step of the start-up. */
export interface PreLoadStep {
  readonly label: string;
  /** Absent until the main part hands it in under the `type`. */
  load?: Load;
  readonly type?: string;
  /** The next step waits until this one is done. */
  readonly blocked?: boolean;
  /** Share of the whole in the progress; the same for all that give none. */
  rate?: number;
}

/** Fonts of the login part; the whole ones come with the common files. */
const loginFonts = ['fonts/login-regular.woff2', 'fonts/login-bold.woff2'];

const loadingFiles = [LoadingUIViewV2, WaitChangeUIView].flatMap(({ layout }) => layout.files);

/** The way from the bare engine to the first scene, step by step, and the loading view over it. */
export class PreLoad extends Module {
  static readonly _name = 'preLoad';
  private _assets: readonly PreLoadStep[] = [];
  /** Index of the next step to start. */
  private _assinx = 0;
  /** Index of the step that waits for its work. */
  private _holdidx: number | undefined;
  /** Sum of the shares of the steps that are done. */
  private _loadRate = 0;
  private _sdkLoaded = false;
  /** Ends the login step once the login screen shows. */
  private loginShown: (() => void) | undefined;

  /** Returns while the steps run on. */
  override afterStart(): void {
    m.uiMgr.registUI(WayUIView);
    this.load([
      { label: '登陆SDK', load: (done) => this.loadSdk(done) },
      { label: '加载首包版本', blocked: true, load: (done) => this.loadVersionPre(done) },
      { label: '加载loadingUI', load: (done) => this.loadLoadingUI(done) },
      { label: '加载LoginUI', blocked: true, load: (done) => this.loadLoginUI(done) },
      { label: '加载分包', load: (done) => this.loadSubpackage(done) },
      { label: '加载版本', blocked: true, load: (done) => this.loadVersion(done) },
      { label: '加载图集配置', load: (done) => this.loadFileConfig(done) },
      { label: '加载资产列表', blocked: true, load: (done) => m.manifest.loadManifest(done) },
      { label: '加载公共资源', blocked: true, load: (done) => this.loadRes(done) },
      { label: '解压配置', blocked: true, type: 'initConfig' },
      { label: '连接服务器', blocked: true, type: 'connectServer' },
      { label: '登陆服务器', blocked: true, type: 'loginServer' },
      { label: '加载创角', blocked: true, type: 'loadCreateRole' },
      { label: '创角', type: 'createRole' },
      { label: '加载场景', blocked: true, type: 'loadScene' },
      { label: '加载角色', type: 'loadHero' },
    ]);
  }

  load(steps: readonly PreLoadStep[]): void {
    this._loadRate = 0;
    this._assinx = 0;
    this._assets = steps;
    const given = steps.reduce((sum, { rate = 0 }) => sum + rate, 0);
    const others = steps.filter(({ rate }) => rate === undefined).length;
    for (const step of steps) {
      step.rate = step.rate === undefined ? Math.max(0, 1 - given) / others : step.rate / Math.max(1, given);
    }
    this.next();
  }

  /** Hands in the work of a step, which begins at once if the pipeline waits for it. */
  setLoad(type: string, load: Load): void {
    const index = this._assets.findIndex((step) => step.type === type);
    const step = this._assets[index];
    if (!step) return;
    step.load = load;
    if (this._holdidx === index) this.next();
  }

  private next(): void {
    const step = this._assets[this._assinx];
    if (!step) return;
    if (!step.load) {
      this._holdidx = this._assinx;
      return;
    }
    this._holdidx = undefined;
    ELog.d(`assinx：${this._assinx}`);
    ELog.d(step.label);
    this._assinx++;
    void this.run(step);
    if (!step.blocked) this.next();
  }

  /** A step that breaks ends the start with a message. */
  private async run({ label, load, blocked, rate = 0 }: PreLoadStep): Promise<void> {
    try {
      await load?.(() => {
        this._loadRate += rate;
        this.updateLoading();
        if (blocked) this.next();
      });
    } catch (error) {
      ELog.e(label);
      reportError(error);
      m.env.showFailure();
    }
  }

  isShowLoading(): boolean {
    return m.uiMgr.isShowing(LoadingUIViewV2);
  }

  showLoading(): void {
    if (this.isShowLoading()) return;
    void m.uiMgr.showUI(LoadingUIViewV2);
    this.updateLoading();
  }

  hideLoading(): void {
    if (this.isShowLoading()) m.uiMgr.hideUI(LoadingUIViewV2);
  }

  /** Without a progress, that of the whole start-up counts. */
  updateLoading(progress?: number): void {
    if (!this.isShowLoading()) return;
    m.uiMgr.updateUI(LoadingUIViewV2, { progress: progress || Math.min(0.99, this._loadRate), resName: '' });
  }

  /** Lets the bar begin anew. */
  resetProcess(): void {
    if (this.isShowLoading()) m.uiMgr.getUI(LoadingUIViewV2)?.resetProcess(0.1);
  }

  private loadSdk(done: () => void): void {
    m.sdk_m.init();
    m.sdk_m.startup(() => {
      m.env.postOpenId();
      this._sdkLoaded = true;
      done();
      this.showLogin();
    });
  }

  private loadVersionPre(done: () => void): void {
    const file = loginVersionFile();
    askFreshly(file);
    enableVersions(file, () => loadNeeded(loginFonts, done));
  }

  private loadLoadingUI(done: () => void): void {
    loadNeeded(loadingFiles, () => {
      if (!m.login.isViewShow()) this.showLoading();
      // the page's own picture would fade to black until the first frame is drawn
      nextFrame(this, () => nextFrame(this, () => m.env.hideEnvLoading()));
      done();
    });
  }

  private loadLoginUI(done: () => void): void {
    m.login.loadLoginUI(() => this.showLogin(done));
  }

  /** Shows the login screen once its files are there and the platform has told who plays. */
  showLogin(done = this.loginShown): void {
    this.loginShown = done;
    if (!done || !m.login.bgSkin || !this._sdkLoaded) return;
    this.loginShown = undefined;
    const show = (): void =>
      m.login.showLogin(() => {
        this.hideLoading();
        done();
      });
    if (m.sdk_m.data?.openid && m.env.env.autoRegiest) {
      realClock.once(100, this, () => m.login.loginOpenId(show));
    } else {
      show();
    }
  }

  private loadSubpackage(done: () => void): void {
    m.env.loadSubPkg(() => {
      this.checkSettingKey();
      ELog.d('subpackage loaded');
      done();
    });
  }

  /** Applies the settings that the player made on this device. */
  private checkSettingKey(): void {
    const { settingKey } = m.setting_m;
    stage.frameRate = Number(getItem(settingKey.frame)) ? 'fast' : 'slow';
    const shadow = getItem(settingKey.shadow);
    if (shadow) m.setting_m.receiveShadow = Boolean(Number(shadow));
    else setItem(settingKey.shadow, '1');
    m.audioMgr.checkAudioCache();
  }

  private loadVersion(done: () => void): void {
    enableVersions('version.json', () => {
      m.audioMgr.init();
      done();
    });
  }

  private loadFileConfig(done: () => void): void {
    const file = 'fileconfig.json';
    loadNeeded([file], () => {
      loader.atlasMap = loader.get<Readonly<Record<string, string>>>(file) ?? {};
      done();
    });
  }

  private loadRes(done: () => void): void {
    const groups = [EGroup.common, EGroup.config, EGroup.fnt, EGroup.shader];
    const urls = groups.flatMap((group) => m.manifest.getGroupUrls(group));
    // pictures of the login are there already, and on the screen
    loadNeeded(m.resMgr.filterResUrls(urls), done, m.resMgr.releasePreload);
  }
}

declare global {
  interface Registry {
    preLoad: PreLoad;
  }
}
