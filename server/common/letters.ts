import { General } from '#src/Const/General';
import type { Goods } from '#src/Its/Goods';
import { letters } from '../../content/tables/kit/letters';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Game } from '../game/Game';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import { give } from './purse';

/** What somebody writes. */
export interface Letter {
  /** Row of `cfg_mail`, whose marks `title` and `content` fill; without a row they are the text itself. */
  readonly config_id?: number;
  readonly title?: readonly string[];
  readonly content?: readonly string[];
  readonly send_name?: string;
  readonly goods?: Goods;
}

/** A letter in somebody's box. */
export interface LetterRecord extends Required<Letter> {
  /** Unique. */
  readonly id: number;
  /** Seconds since 1970. */
  readonly send_time: number;
  isRead: boolean;
  /** Its goods lie in it no longer. */
  isClaimed: boolean;
}

declare module '../game/part' {
  interface PlayerParts {
    letters: LetterRecord[];
  }
}

const emptyLetter = { config_id: 0, title: [], content: [], send_name: '', goods: {} };

/** A player's letters, the latest last. */
export const lettersOf = part(
  'letters',
  listOf<LetterRecord>({ ...emptyLetter, id: 0, send_time: 0, isRead: false, isClaimed: false }),
);

/** Sends a player a letter. In a full box it takes the place of the oldest one that is done with. */
export function post(game: Game, role_id: number, letter: Letter): void {
  const player = game.players.get(role_id);
  if (!player) return;
  const all = lettersOf(player);
  const done = all.findIndex(({ isRead, isClaimed }) => isRead && isClaimed);
  if (done >= 0 && all.length >= (game.st.generalCfg(General.letters) ?? 0)) all.splice(done, 1);
  all.push({
    ...emptyLetter,
    ...letter,
    id: game.store.newId(),
    send_time: now(),
    isRead: false,
    isClaimed: !letter.goods,
  });
  game.clientOf(role_id)?.push(10260005, { total_count: all.length });
}

/** What a player without room is refused with. */
const full = new Set<ErrorCode>([ErrorCode.BAG_FULL, ErrorCode.GENES_FULL, ErrorCode.STONES_FULL]);

/**
 * Gives somebody who plays the goods of a letter at once; only when there is no room for them, he gets the letter.
 * Tells whether he has them.
 */
export function deliver(client: Client, letter: Letter): boolean {
  const { game, player } = client;
  try {
    game.change(() => give(client, letter.goods ?? {}));
    return true;
  } catch (error) {
    if (!(error instanceof Refusal && full.has(error.code))) throw error;
    post(game, player.role_id, letter);
    return false;
  }
}

/** Gives what a fight has brought; without room for it it comes by a letter that says `from` where it is. */
export function bring(client: Client, from: string, goods: Goods): void {
  deliver(client, { config_id: letters.leftBehind, content: [from], goods });
}
