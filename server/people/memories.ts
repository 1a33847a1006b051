import type { Occasion } from '../../content/people/words';
import { socialOf } from '../common/social';
import type { Game } from '../game/Game';
import { part } from '../game/part';
import { mapOf } from '../game/startValues';

/** What somebody keeps in mind of another player. */
interface Memory {
  /** How often they have done something together, or against each other. */
  times: number;
  /** What he could still say a word about. */
  news: Occasion | '';
  /** He has asked to be friends. */
  hasAsked: boolean;
}

declare module '../game/part' {
  interface PlayerParts {
    /** By the `role_id` of the other. */
    memories: Record<string, Memory>;
  }
}

/** Who is no friend has a word to say about one thing in five. */
const talkative = 0.2;

const forgotten: Memory = { times: 0, news: '', hasAsked: false };

export const memoriesOf = part('memories', mapOf(forgotten));

/**
 * Lets somebody remember that he did something with another player: features tell it of both fights and help. The third
 * time he asks to be friends, if he is one of the server's people.
 */
export function remember(game: Game, who: number, other: number, news: Occasion): void {
  const player = game.players.get(who);
  if (!player) return;
  const memories = memoriesOf(player);
  const { times, hasAsked } = memories[other] ?? forgotten;
  const speaks = socialOf(player).friends.includes(other) || Math.random() < talkative;
  memories[other] = { times: times + 1, news: speaks ? news : '', hasAsked };
}
