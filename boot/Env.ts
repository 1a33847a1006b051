import { type BuildRecord, EBuildType, EEnv } from './EnvDescriptor';
import { H5Env } from './H5Env';
import type { NativeShell } from './NativeShell';

/** The client inside the native shell. */
export class Env extends H5Env {
  override env = EEnv.native;
  override envDesc = 'native';
  override httpUrl = import.meta.env.VORLANE_HTTP_URL;
  override appid = import.meta.env.VORLANE_APPID;
  override game_channel_id = 1;
  override channelDesc = 'dev';
  override channel_id = 1;
  override autoRegiest = true;
  override buildType = EBuildType.release;

  constructor(private readonly shell: NativeShell) {
    super();
  }

  override config(record: BuildRecord): void {
    this.jsBridgeWithValue('config', JSON.stringify(record));
  }

  override hideEnvLoading(): void {
    super.hideEnvLoading();
    this.shell.hideLoading?.();
  }

  override startupSdk(onDone: (data?: { openid?: string }) => void): void {
    const device = this.jsBridge('getDeviceUuid');
    // Without an id all such devices would share one account.
    onDone(device ? { openid: `did${device}` } : {});
  }

  override postException(text: string): void {
    this.jsBridgeWithValue('postException', text);
  }

  override jsBridge(name: string): unknown {
    return this.shell.call(name);
  }

  override jsBridgeWithValue(name: string, value: string): unknown {
    return this.shell.callWithValue(name, value);
  }
}
