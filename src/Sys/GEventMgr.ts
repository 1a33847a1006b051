import type { AppModule } from '#src/Torv/TorvCore/Module';
import { LEventMgr } from '#src/Torv/TorvEngine/Event/LEventMgr';

/** The global event bus, on which modules meet that do not call each other. */
export class GEventMgr extends LEventMgr implements AppModule {
  static readonly _name = 'gEventMgr';

  start(): void {}
  afterStart(): void {}
  stop(): void {}
}

declare global {
  interface Registry {
    gEventMgr: GEventMgr;
  }
}
