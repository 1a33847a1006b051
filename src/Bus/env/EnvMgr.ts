import { loader } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { LOG_LEVEL } from '#src/Torv/TorvCore/utils/ELog';
import { EBuildType, type EEnv, type EnvDescriptor } from '../../../boot/EnvDescriptor';
import { H5Env } from '../../../boot/H5Env';
import { type EChannelId, EEnvFunc } from './const';
import { fetchMain } from './fetchMain';
import { waitForMain } from './waitForMain';

/** Where the client runs, and the only way to the native shell around it. */
export class EnvMgr extends Module {
  static readonly _name = 'env';
  /** The descriptor in use: that of a browser until the published one is taken. */
  env: EnvDescriptor = new H5Env();

  /** Takes the descriptor that the page has published, and applies it. */
  override afterStart(): void {
    this.env = Reflect.get(globalThis, 'env') ?? this.env;
    const { env } = this;
    if (env.cdn.trim()) loader.basePath = env.cdn;
    if (this.isRelease) ELog.logLv = LOG_LEVEL.NOLOG;

    const gameChannel = toId(this.execFunc(EEnvFunc.getGameChannelId));
    if (gameChannel) {
      env.game_channel_id = gameChannel;
      env.channelDesc = `${gameChannel}`;
    }
    env.channel_id = toId(this.execFunc(EEnvFunc.getChannelId)) || env.channel_id;
    env.config?.({
      pubVer: this.pubVer,
      pubTime: this.pubTime,
      channelId: env.game_channel_id,
      channelDesc: env.channelDesc,
    });
  }

  isEnv(kind: EEnv): boolean {
    return this.env.env === kind;
  }

  isChannel(id: EChannelId): boolean {
    return this.env.game_channel_id === id;
  }

  hasFunc(name: string): boolean {
    return name in this.env;
  }

  /** Asks the shell; nothing in a browser. */
  execFunc(name: string): unknown {
    return this.env.jsBridge?.(name);
  }

  execFuncValue(name: string, value: string): unknown {
    return this.env.jsBridgeWithValue?.(name, value);
  }

  /** Version of the build, such as "1.0.0.2"; empty when the page names none. */
  get pubVer(): string {
    return Reflect.get(globalThis, 'pubVer') ?? '';
  }

  /** Time of the build, such as "2020.06.28_13.38.06". */
  get pubTime(): string {
    return Reflect.get(globalThis, 'pubTime') ?? '';
  }

  get isRelease(): boolean {
    return this.env.buildType === EBuildType.release;
  }

  /** Removes the loading sign of the page or shell. */
  hideEnvLoading(): void {
    this.env.hideEnvLoading();
  }

  /** Loads and starts the main part. At the call, all its modules are registered and their start is under way. */
  loadSubPkg(onStarted?: () => void): void {
    const fail = (error: unknown): void => {
      ELog.e('The main part did not start');
      reportError(error);
      this.showFailure();
    };
    const main = waitForMain((entry) => {
      entry.startUp().catch(fail);
      onStarted?.();
    }, fail);
    void fetchMain(() => this.env.loadSubPkg(main.check, main.fail), main.fail);
  }

  /** Ends the start with a message and a way to reload. */
  showFailure(text?: string): void {
    this.env.showFailure?.(text);
  }

  initSdk(): void {}

  /** Asks the platform who the player is. */
  startupSdk(onDone: (data?: { openid?: string }) => void): void {
    if (this.env.startupSdk) this.env.startupSdk(onDone);
    else onDone();
  }

  openTapTap(): void {
    this.execFuncValue(EEnvFunc.openTapTap, this.env.appid);
  }

  postException(text: string): void {
    this.env.postException?.(text);
  }

  postOpenId(): void {
    const openid = m.sdk_m.data?.openid;
    if (openid) this.execFuncValue(EEnvFunc.postOpenId, openid);
  }
}

/** The digits that a text begins with; 0 when there are none. */
function toId(answer: unknown): number {
  return Number(/^\s*(\d+)/.exec(String(answer))?.[1] ?? 0);
}

declare global {
  interface Registry {
    env: EnvMgr;
  }
}
