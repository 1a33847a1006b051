import { Module } from '#src/Torv/TorvCore/Module';

/** Sends uncaught errors of release builds to the native shell. */
export class ErrMgr extends Module {
  static readonly _name = 'err';

  override afterStart(): void {
    if (!m.env.isRelease || !m.env.hasFunc('postException')) return;
    addEventListener('error', ({ error }) => {
      if (!error) return;
      const { pubVer, pubTime } = m.env;
      const title = `版本：${pubVer} 打包时间：${pubTime} 捕获错误`;
      m.env.postException([title, error.message, error.stack].join('\n'));
    });
  }
}

declare global {
  interface Registry {
    err: ErrMgr;
  }
}
