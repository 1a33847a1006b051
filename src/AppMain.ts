import type { MainEntry } from './Bus/env/waitForMain';
import { features } from './features';
import { GameConfig } from './GameConfig';
import { inOrder } from './moduleOrder';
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
    m.YMain.login.hooks = features;
    await app.boot();
    ELog.i('启动成功');
  }

  /** In the order in which the modules start. */
  loadModules(app: TorvApp): void {
    for (const type of inOrder(features.flatMap(({ modules = [] }) => modules))) app.loadModule(type);
  }
}

GameConfig.init(features);
Object.assign(globalThis, { appMain: new AppMain() });
