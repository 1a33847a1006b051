import type { TorvApp } from './TorvApp';

/** What the application calls on a module; each is awaited before the next module's turn. */
export interface AppModule {
  start?(): unknown;
  /** Runs once every module of the batch has started. */
  afterStart?(): unknown;
  stop?(): unknown;
}

/** Class of a module; `_name` is its key in the registry. */
export interface ModuleType<M extends AppModule = AppModule, O = undefined> {
  new (app: TorvApp, options: O): M;
  readonly _name?: string;
}

/** Base of modules: a service or feature that is created once and reached by its key. */
export class Module implements AppModule {
  constructor(readonly app: TorvApp) {}

  start(): unknown {
    return;
  }

  afterStart(): unknown {
    return;
  }

  stop(): unknown {
    return;
  }
}
