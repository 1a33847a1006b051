import type { AppModule } from '#src/Torv/TorvCore/Module';
import { ArenaModel } from './ArenaModel';

/** The arena, where players fight those of their server for places in a weekly list. */
export class ArenaModule extends ArenaModel implements AppModule {
  static readonly _name = 'arena_m';

  start(): void {}
}

declare global {
  interface Registry {
    arena_m: ArenaModule;
  }
}
