import type { AppModule, ModuleType } from './Module';

/** Key shared by all classes that carry none; nobody reads it. */
const NAMELESS = '(nameless)';

/** The application: owns the module registry, and starts the modules batch by batch in load order. */
export class TorvApp {
  /** The registry; from `boot` on a view of it that reports missing keys and refuses writes. */
  m: Registry = Object.create(null);
  /** Every registered module in load order. */
  readonly loaded: AppModule[] = [];
  /** How many leading modules of `loaded` have started. */
  loadIdx = 0;
  /** Closed to loading. */
  isBooted = false;
  readonly #table = this.m;

  /** Creates a module and registers it under its key; the first one of a key stays. */
  loadModule<M extends AppModule, O = undefined>(
    type: ModuleType<M, O>,
    ...options: O extends undefined ? [] : [O]
  ): M | undefined;
  loadModule(type: ModuleType<AppModule, unknown>, options?: unknown): AppModule | undefined {
    if (this.isBooted) {
      ELog.e('app is booted');
      return undefined;
    }
    const key = typeof type._name === 'string' ? type._name : undefined;
    if (key === undefined) ELog.e('module name is null');
    const module = new type(this, options);
    if (key !== undefined && key in this.#table) {
      ELog.w(`ignore duplicate subMgr:  ${key}`);
      return undefined;
    }
    this.loaded.push(module);
    Reflect.set(this.#table, key ?? NAMELESS, module);
    return module;
  }

  /** Starts the modules loaded since the last call: every `start` first, then every `afterStart`. */
  async startUp(): Promise<void> {
    await this.start();
    await this.afterStart();
    this.loadIdx = this.loaded.length;
  }

  start(): Promise<void> {
    return this.#pass('start');
  }

  afterStart(): Promise<void> {
    return this.#pass('afterStart');
  }

  /** Closes the application to loading and starts what is new. */
  async boot(): Promise<void> {
    if (!this.isBooted) {
      this.isBooted = true;
      this.m = guard(this.#table);
    }
    await this.startUp();
  }

  async stop(key: string): Promise<void> {
    if (!key) return;
    ELog.w(`--------- stop module ${key}----------`);
    const module: AppModule | undefined = Reflect.get(this.m, key);
    if (!(key in this.#table)) throw new Error(`No module to stop: ${key}`);
    await module?.stop?.();
    ELog.w(`--------- stop module ${key} success ----------`);
  }

  async stopAll(): Promise<void> {
    ELog.w('--- stop all module ---');
    for (const module of this.loaded.slice(0, this.loadIdx)) await module.stop?.();
    ELog.w('--- stop all module success---');
  }

  /** Also reaches modules that are loaded while it runs. */
  async #pass(step: 'start' | 'afterStart'): Promise<void> {
    for (let i = this.loadIdx; i < this.loaded.length; i++) {
      const module = this.loaded[i];
      if (!module) continue;
      const name = `模块：${module.constructor.name}`;
      if (module[step]) {
        await module[step]();
        module[step] = () => ELog.i(`${name}，已经${step}了`);
      } else {
        ELog.w(`${name}，初始化方法${step}不存在`);
      }
    }
  }
}

/** A view of the registry for outside callers: missing keys are reported, writes refused. */
function guard(table: Registry): Registry {
  const missing = new Proxy(
    {},
    {
      get(target, name) {
        ELog.i('target', target);
        ELog.i('key', name);
        return undefined;
      },
    },
  );
  return new Proxy(table, {
    get(_, key) {
      if (typeof key === 'symbol' || key in table) return Reflect.get(table, key);
      ELog.e(`模块:${key} 未加载`);
      return missing;
    },
    set() {
      ELog.w('模块不可重新赋值');
      return false;
    },
  });
}
