/** Functions of the native shell's bridge. */
export enum EEnvFunc {
  getGameChannelId = 'getGameChannelId',
  getChannelId = 'getChannelId',
  config = 'config',
  startupSdk = 'startupSdk',
  openTapTap = 'openTapTap',
  postException = 'postException',
  postOpenId = 'postOpenId',
  getImei = 'getImei',
}

/** Values of `game_channel_id`. */
export enum EChannelId {
  dev = 1,
  taptap = 10001,
  other = 10002,
}
