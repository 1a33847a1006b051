import { type BuildRecord, EBuildType, EEnv, type EnvDescriptor } from './EnvDescriptor';
import { hideLoading, showFailure } from './page';

/** The client in a browser. */
export class H5Env implements EnvDescriptor {
  env = EEnv.h5;
  envDesc = 'h5';
  httpUrl = '';
  cdn = '';
  appid = '';
  game_channel_id?: number;
  channelDesc?: string;
  channel_id?: number;
  autoRegiest = false;
  buildType = EBuildType.debug;
  showFPS = false;

  config(_record: BuildRecord): void {}

  hideEnvLoading(): void {
    hideLoading();
  }

  loadSubPkg(onLoaded: () => void, onError: (error: unknown) => void): void {
    import('../src/AppMain').then(onLoaded, onError);
  }

  startupSdk(onDone: (data?: { openid?: string }) => void): void {
    onDone();
  }

  postException(_text: string): void {}

  jsBridge(_name: string): unknown {
    return undefined;
  }

  jsBridgeWithValue(_name: string, _value: string): unknown {
    return undefined;
  }

  showFailure(text?: string): void {
    showFailure(text);
  }
}
