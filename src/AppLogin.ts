import { stage } from '#engine';
import { EEnv } from '../boot/EnvDescriptor';
import { EnvMgr } from './Bus/env/EnvMgr';
import { ErrMgr } from './Bus/error/ErrMgr';
import { LoginModule } from './Bus/login/LoginModule';
import { Manifest } from './Bus/manifest/Manifest';
import { NetModule } from './Bus/NetModule';
import { QXPlatformAdapter } from './Bus/PlatformAdapters/QXPlatformAdapter';
import { LoadingUIViewV2 } from './Bus/preloading/LoadingUIViewV2';
import { PreLoad } from './Bus/preloading/PreLoad';
import { WaitChangeUIView } from './Bus/preloading/WaitChangeUIView';
import { ScreenModule } from './Bus/screen/ScreenModule';
import { LayerType } from './Const/LayerType';
import { GEventMgr } from './Sys/GEventMgr';
import { GLayerMgr } from './Sys/GLayerMgr';
import { RuntimeMgr } from './Sys/RuntimeMgr';
import { TorvApp } from './Torv/TorvCore/TorvApp';
import { UIBaseComp } from './Torv/TorvCore/UI/UIBaseComp';
import { LOG_LEVEL, Log } from './Torv/TorvCore/utils/ELog';
import { AudioMgr } from './Torv/TorvEngine/AudioMgr/AudioMgr';
import { LUEMgr } from './Torv/TorvEngine/EngineUI/LUEMgr';
import { LUIBaseComp } from './Torv/TorvEngine/EngineUI/LUIBaseComp';
import { LUIMgr } from './Torv/TorvEngine/EngineUI/LUIMgr';
import { UIPanel } from './Torv/TorvEngine/EngineUI/UIPanel';
import { LPoolMgr } from './Torv/TorvEngine/ObjPool/LPoolMgr';
import { LResMgr } from './Torv/TorvEngine/ResMgr/LResMgr';
import { HtmlUtil } from './Torv/TorvEngine/utils/HtmlUtil';
import { UBBParser } from './Torv/TorvEngine/utils/UBBParser';

Object.assign(globalThis, {
  ELog: new Log(),
  HtmlUtil,
  LayerType,
  LoadingUIViewV2,
  LUIBaseComp,
  UBBParser,
  UIBaseComp,
  UIPanel,
  WaitChangeUIView,
});
ELog.logLv = LOG_LEVEL.NONE;

/** The first part of the client: the framework, and all that a player meets up to the login. */
class AppLogin {
  async startUp(): Promise<void> {
    await this.initEngine();
    await this.initApp();
  }

  async initEngine(): Promise<void> {
    await stage.start();
    stage.scaleMode = 'showall';
    stage.on('lost', () => m.env.showFailure('画面中断了，请重新加载。'), this);
  }

  async initApp(): Promise<void> {
    const app = new TorvApp();
    Object.assign(globalThis, { app, m: app.m });
    this.loadModules(app);
    await app.startUp();
    m.uiMgr.showWithLoadingUI = !m.env.isEnv(EEnv.native);
    ELog.i('启动成功');
    if (m.env.env.showFPS) stage.showStats(true);
  }

  /** In the order in which the modules start. */
  loadModules(app: TorvApp): void {
    app.loadModule(EnvMgr);
    app.loadModule(ErrMgr);
    app.loadModule(ScreenModule);
    app.loadModule(RuntimeMgr);
    app.loadModule(LUIMgr);
    app.loadModule(LPoolMgr);
    app.loadModule(GEventMgr);
    app.loadModule(LResMgr);
    app.loadModule(GLayerMgr, LayerType);
    app.loadModule(AudioMgr);
    app.loadModule(LUEMgr);
    app.loadModule(NetModule);
    app.loadModule(LoginModule);
    app.loadModule(Manifest);
    app.loadModule(PreLoad);
    app.loadModule(QXPlatformAdapter);
  }
}

/** Fails when a module does; the page then says so. */
export const started = new AppLogin().startUp();
