export enum EEnv {
  h5 = 0,
  native = 1,
  wx = 2,
}

/** A release is silent and reports its errors to the native shell. */
export enum EBuildType {
  debug = 'debug',
  release = 'release',
}

/** What the native shell is told about the build. */
export interface BuildRecord {
  pubVer: string;
  pubTime: string;
  channelId: number | undefined;
  channelDesc: string | undefined;
}

/** Where the client runs, for whom it was built, and how it reaches what is around it. */
export interface EnvDescriptor {
  env: EEnv;
  envDesc: string;
  /** Base address of the account API; when empty, the network module's own holds. */
  httpUrl: string;
  /** Put before the paths of resources unless blank. */
  cdn: string;
  /** Id in the application store. */
  appid: string;
  /** Channel through which the game was got. */
  game_channel_id?: number;
  channelDesc?: string;
  channel_id?: number;
  /** Registers and logs in by the device's id. */
  autoRegiest: boolean;
  buildType: EBuildType;
  /** Shows the engine's frame statistics. */
  showFPS: boolean;

  config?(record: BuildRecord): void;
  hideEnvLoading(): void;
  /** Loads the main part; it publishes its entry as `appMain`. */
  loadSubPkg(onLoaded: () => void, onError: (error: unknown) => void): void;
  /** Asks for the player's identity on the platform, which a browser does not have. */
  startupSdk?(onDone: (data?: { openid?: string }) => void): void;
  /** Passes an error report to the native shell. */
  postException?(text: string): void;
  jsBridge?(name: string): unknown;
  jsBridgeWithValue?(name: string, value: string): unknown;
  /** Says that the start has failed, with a way to reload. */
  showFailure?(text?: string): void;
}
