import type { AppModule } from '#src/Torv/TorvCore/Module';
import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';

/** The global event bus, on which modules meet that do not call each other. */
export class GEventMgr extends LEventMgr<GlobalEvents> implements AppModule {
  static readonly _name = 'gEventMgr';

  start(): void {}
  afterStart(): void {}
  stop(): void {}
}

declare global {
  /** What each event of the global bus carries, `undefined` for nothing. Who raises an event declares its line. */
  interface GlobalEvents {}

  interface Registry {
    gEventMgr: GEventMgr;
  }
}
