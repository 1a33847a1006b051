import { Module } from '#src/Torv/TorvCore/Module';

/** What the platform tells about the player. */
export interface PlatformData {
  /** The player's id on the platform; absent in a browser and on devices without an id. */
  openid?: string;
}

/** The platform on which the game was got: who the player is there. It offers neither payment nor sharing. */
export class QXPlatformAdapter extends Module {
  static readonly _name = 'sdk_m';
  /** There from `init` on. */
  data: PlatformData | undefined;

  init(): void {
    this.data = {};
    m.env.initSdk();
  }

  startup(callback: (isOk: true) => void): void {
    m.env.startupSdk((data) => {
      if (data) this.data = { openid: data.openid };
      callback(true);
    });
  }

  login(callback: (result: 1) => void): void {
    callback(1);
  }

  pay(_goodsId: number, _callback: () => void): void {}

  share(_record: object, _callback: () => void): void {
    ELog.w('不支持分享');
  }

  attention(_callback: () => void): void {
    ELog.w('不支持关注');
  }

  fetchIsSupportShare(callback: (isSupported: false) => void): void {
    callback(false);
  }

  fetchIsSupportAttention(callback: (isSupported: false) => void): void {
    callback(false);
  }
}

declare global {
  interface Registry {
    sdk_m: QXPlatformAdapter;
  }
}
