import { General } from '#src/Const/General';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { type GoodsRecord, type PlayerRecord, startingGoods } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import { liesAlone } from './bag';
import { whole } from './whole';

declare module '../game/part' {
  interface PlayerParts {
    /** What the wishing machine has given, until the player takes it. */
    wishes: GoodsRecord[];
  }
}

const wishesOf = part('wishes', listOf(startingGoods));

/** Where stacks lie, as messages name it. */
export enum Place {
  bag = 1,
  warehouse = 2,
  wishes = 3,
}

const places = {
  [Place.bag]: { stacks: ({ bag }: PlayerRecord) => bag, room: General.bag, full: ErrorCode.BAG_FULL },
  [Place.warehouse]: {
    stacks: ({ warehouse }: PlayerRecord) => warehouse,
    room: General.warehouse,
    full: ErrorCode.STORAGE_FULL,
  },
  [Place.wishes]: { stacks: wishesOf, room: General.wishes, full: ErrorCode.STORAGE_FULL },
};

export const stacksIn = (player: PlayerRecord, place: Place): GoodsRecord[] => places[place].stacks(player);

/** Refuses when a place has no room for so many stacks more. */
export function needRoom({ game, player }: Client, place: Place, stacks: number): void {
  const { room, full } = places[place];
  if (stacksIn(player, place).length + stacks > (game.st.generalCfg(room) ?? 0)) throw new Refusal(full);
}

/** Takes some or all of one stack out of the bag, and tells the player; the stack comes back as it is then. */
export function takeStack(client: Client, id: number, num: number): GoodsRecord {
  const { bag } = client.player;
  const stack = bag.find((one) => one.id === id);
  if (!stack || stack.num < whole(num)) throw new Refusal(ErrorCode.NO_MATERIAL);
  stack.num -= num;
  if (stack.num === 0) bag.splice(bag.indexOf(stack), 1);
  client.push(10030002, { goods_msg: [stack], location: Place.bag });
  return stack;
}

/** Puts pieces into the bag, each by itself, and tells the player. */
export function putPieces(client: Client, pieces: readonly GoodsRecord[]): void {
  needRoom(client, Place.bag, pieces.length);
  if (pieces.length === 0) return;
  client.player.bag.push(...pieces);
  client.push(10030002, { goods_msg: [...pieces], location: Place.bag });
}

/**
 * Moves whole stacks from one place to another, where each joins its like. What finds no room stays where it is; refuses
 * when that is all of them.
 */
export function moveStacks(client: Client, from: Place, to: Place, isMeant: (id: number) => boolean): void {
  const { game, player } = client;
  const [source, target] = [stacksIn(player, from), stacksIn(player, to)];
  const { room, full } = places[to];
  const meant = source.filter(({ id }) => isMeant(id));
  if (meant.length === 0) throw new Refusal(ErrorCode.NO_MATERIAL);
  const come = new Set<GoodsRecord>();
  const gone: GoodsRecord[] = [];
  for (const stack of meant) {
    const { base_id, num } = stack;
    const like = liesAlone(game.st, base_id) ? undefined : target.find((one) => one.base_id === base_id);
    if (!like && target.length >= (game.st.generalCfg(room) ?? 0)) continue;
    if (like) like.num = whole(like.num + num);
    else target.push({ ...stack });
    // the one that lies there now, where the next may join it
    const moved = like ?? target.at(-1);
    if (moved) come.add(moved);
    source.splice(source.indexOf(stack), 1);
    gone.push({ ...stack, num: 0 });
  }
  if (gone.length === 0) throw new Refusal(full);
  // they appear before they are gone, or the client would take them for a gain
  client.push(10030002, { goods_msg: [...come], location: to });
  client.push(10030002, { goods_msg: gone, location: from });
}

/** Puts together what lies in several stacks without need. */
export function tidy(client: Client, place: Place): void {
  const stacks = stacksIn(client.player, place);
  const changed = new Set<GoodsRecord>();
  for (const stack of [...stacks]) {
    if (liesAlone(client.game.st, stack.base_id)) continue;
    const first = stacks.find(({ base_id }) => base_id === stack.base_id);
    if (!first || first.id === stack.id) continue;
    first.num += stack.num;
    stack.num = 0;
    stacks.splice(stacks.indexOf(stack), 1);
    changed.add(first).add(stack);
  }
  if (changed.size > 0) client.push(10030002, { goods_msg: [...changed], location: place });
}
