import { loader } from '#engine';
import { ResConfig } from '../../Config/ResConfig';
import type { AppModule } from '../../Torv/TorvCore/Module';
import type { DataFile } from './ConfigTables';
import { ConfigTables } from './ConfigTables';
import { type Lookups, withLookups } from './Lookups';

/** Shader variants to compile ahead, by shader name. */
export interface ShaderDefine {
  readonly [shader: string]: readonly {
    readonly subShaderIndex: number;
    readonly passIndex: number;
    /** Words of the define mask. */
    readonly compileDefine: readonly number[];
  }[];
}

/** The configuration store: every game table, and the lookups through which features read them. */
export class Store extends ConfigTables implements AppModule {
  static readonly _name = 'st';
  #shaderDefine?: ShaderDefine;

  constructor() {
    super();
    withLookups(this);
  }

  start(): void {}
  afterStart(): void {}
  stop(): void {}

  /** Nothing before `parse`, and no shaders until the list has loaded. */
  get shaderDefine(): ShaderDefine | undefined {
    return this.#shaderDefine;
  }

  /** Takes the tables over from the data file, which must be loaded. */
  parse(): void {
    this.handlerShaderDefine();
    const begin = Date.now();
    this.parseCfgByUrl(ResConfig.table.item_json);
    ELog.d(`parseConfig:${Date.now() - begin}`);
  }

  parseCfgByUrl(path: string): void {
    this.open({});
    const file = m.resMgr.getRes<DataFile>(path);
    if (!file) throw new Error(`配置文件未加载：${path}`);
    this.open(file);
    m.resMgr.destroyRes(path);
  }

  /** Starts loading the list of shader variants. */
  async handlerShaderDefine(): Promise<void> {
    const path = ResConfig.jsonCfgs.shaderDefine;
    this.#shaderDefine = {};
    await loader.load([path]);
    this.#shaderDefine = loader.get<ShaderDefine>(path) ?? {};
  }
}

declare global {
  interface Registry {
    st: Store & Lookups;
  }
}
