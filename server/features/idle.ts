import { now } from '../game/clock';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

/** What the squad earns while nobody plays. */
interface Idle {
  /** When the player last took it, in seconds since 1970; 0 for one who never did. */
  taken_at: number;
}

declare module '../game/part' {
  interface PlayerParts {
    idle: Idle;
  }
}

const idle = part('idle', { taken_at: 0 });

/** The reward that the idle field fills up. */
export default {
  handlers: {
    10040011: (_, { player }) => ({ on_hook_time: now() - idle(player).taken_at }),
  },

  welcome({ player }) {
    idle(player).taken_at ||= now();
  },
} satisfies Feature;
