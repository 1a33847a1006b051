import { stoneRow } from '#src/Bus/EnergyStone/stoneRules';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { General } from '#src/Const/General';
import type { Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { part } from '../game/part';
import { listOf } from '../game/startValues';
import { takeOut } from './takeOut';
import { whole } from './whole';

/** An energy stone, in the bag of stones or in a hero's hole. */
export interface StoneRecord {
  /** Unique. */
  readonly id: number;
  readonly item_id: number;
}

declare module '../game/part' {
  interface PlayerParts {
    stones: {
      /** Those that no hero wears. */
      bag: StoneRecord[];
      /** New ones up to this quality are broken down as they come. */
      breaksDown: boolean;
      upTo: number;
    };
  }
}

const purple = 3;
export const stonesOf = part('stones', {
  bag: listOf<StoneRecord>({ id: 0, item_id: 0 }),
  breaksDown: false,
  upTo: purple,
});

/** What a number of equal stones breaks down into. */
export const remainsOf = (st: Lookups, item: number, count = 1): Pairs =>
  (stoneRow(st, item)?.resolve_item ?? []).map(([id, amount]) => [id, count * amount]);

/** Parts what goes into the bag of stones from what doesn't, like the remains of those that the player doesn't want. */
export function stonesApart({ game: { st }, player }: Client, given: Pairs): { items: Pairs; stones: Pairs } {
  const { breaksDown, upTo } = stonesOf(player);
  const isStone = ([item]: Pairs[number]) => stoneRow(st, item) !== undefined;
  const isWanted = ([item]: Pairs[number]) => !breaksDown || (stoneRow(st, item)?.rare ?? 0) > upTo;
  const stones = given.filter(isStone);
  const broken = stones.filter((stone) => !isWanted(stone));
  return {
    items: [
      ...given.filter((thing) => !isStone(thing)),
      ...broken.flatMap(([item, count]) => remainsOf(st, item, whole(count))),
    ],
    stones: stones.filter(isWanted),
  };
}

/** Puts stones into their bag, and tells the player. */
export function putStones(client: Client, given: Pairs): void {
  const { game, player } = client;
  const { bag } = stonesOf(player);
  const room = game.st.generalCfg(General.stones) ?? 0;
  for (const [item_id, count] of given) {
    if (bag.length + whole(count) > room) throw new Refusal(ErrorCode.STONES_FULL);
    for (let i = 0; i < count; i++) bag.push({ id: game.store.newId(), item_id });
  }
  client.push(10400001, stoneBag(client));
}

/** The bag of stones as messages tell it. */
export function stoneBag({ player }: Client) {
  const { bag, breaksDown, upTo } = stonesOf(player);
  return { stone_list: bag, auto_decompose: breaksDown, rare: upTo };
}

/** Takes stones out of their bag. */
export const takeStones = ({ player }: Client, ids: readonly number[]): StoneRecord[] =>
  takeOut(stonesOf(player).bag, ids);
