import { Module } from '#src/Torv/TorvCore/Module';

/** Sends uncaught errors of release builds to the native shell. */
export class ErrMgr extends Module {
  static readonly _name = 'err';
  /** What the shell knows: an error that comes with every frame is told once. */
  private readonly told = new Set<string>();

  override afterStart(): void {
    // those of promises go the way of all others
    addEventListener('unhandledrejection', (event) => {
      event.preventDefault();
      reportError(event.reason);
    });
    if (!m.env.isRelease || !m.env.hasFunc('postException')) return;
    addEventListener('error', ({ error }) => {
      if (error) this.tell(error);
    });
  }

  private tell({ message, stack }: Error): void {
    const { pubVer, pubTime } = m.env;
    const report = [`版本：${pubVer} 打包时间：${pubTime} 捕获错误`, message, stack].join('\n');
    if (this.told.has(report)) return;
    this.told.add(report);
    m.env.postException(report);
  }
}

declare global {
  interface Registry {
    err: ErrMgr;
  }
}
