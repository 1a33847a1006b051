import { CommonTipsModule } from './Bus/CommonTips/CommonTipsModule';
import { YD3Mgr } from './Bus/D3/YD3Mgr';
import type { MainEntry } from './Bus/env/waitForMain';
import { GameLoad } from './Bus/load/GameLoad';
import { YMainModule } from './Bus/Main/YMainModule';
import { SettingModule } from './Bus/Setting/SettingModule_torv';
import { Store } from './Bus/Store/Store';
import { GameConfig } from './GameConfig';
import type { TorvApp } from './Torv/TorvCore/TorvApp';

/** The second part of the client: every feature behind the login. It joins the application of the first. */
class AppMain implements MainEntry {
  async startUp(): Promise<void> {
    await this.initApp();
  }

  /** Every module is registered before the first wait, since the start-up reads some of them at once. */
  async initApp(): Promise<void> {
    const app: TorvApp = Reflect.get(globalThis, 'app');
    this.loadModules(app);
    await app.boot();
    ELog.i('启动成功');
  }

  /** In the order in which the modules start. */
  loadModules(app: TorvApp): void {
    app.loadModule(YD3Mgr);
    app.loadModule(Store);
    app.loadModule(YMainModule);
    app.loadModule(GameLoad);
    app.loadModule(CommonTipsModule);
    app.loadModule(SettingModule);
  }
}

GameConfig.init();
Object.assign(globalThis, { appMain: new AppMain() });
