import type { Lookups } from '#src/Bus/Store/Lookups';
import { General } from '#src/Const/General';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Game } from '../game/Game';
import { type GoodsRecord, startingGoods } from '../game/PlayerRecord';
import { pickSome } from './chance';
import { scoreOf } from './pieces';
import { whole } from './whole';

/** Takes items out of the bag, of several pieces the weakest first. The stacks that changed come back. */
export function takeItem({ player: { bag } }: Client, item: number, amount: number): GoodsRecord[] {
  const changed: GoodsRecord[] = [];
  let left = amount;
  for (const stack of bag.filter(({ base_id }) => base_id === item).sort((a, b) => a.score - b.score)) {
    const taken = Math.min(left, stack.num);
    if (taken === 0) break;
    stack.num -= taken;
    left -= taken;
    changed.push(stack);
    if (stack.num === 0) bag.splice(bag.indexOf(stack), 1);
  }
  if (left > 0) throw new Refusal(ErrorCode.NO_MATERIAL);
  return changed;
}

/** Gear and what expires never share a stack. */
export function liesAlone(st: Lookups, item: number): boolean {
  return Boolean(st.getEquipItem(item) || st.GetItemData(item)?.time);
}

/** Puts items into the bag: what can, joins its stack; each piece of gear lies by itself. */
export function putItem({ game, player: { bag } }: Client, item: number, amount: number): GoodsRecord[] {
  const isAlone = liesAlone(game.st, item);
  const stack = isAlone ? undefined : bag.find(({ base_id }) => base_id === item);
  if (stack) {
    stack.num = whole(stack.num + amount);
    return [stack];
  }
  const pieces = isAlone ? amount : 1;
  if (bag.length + pieces > (game.st.generalCfg(General.bag) ?? 0)) throw new Refusal(ErrorCode.BAG_FULL);
  for (let i = 0; i < pieces; i++) bag.push(newStack(game, item, isAlone ? 1 : amount));
  return bag.slice(-pieces);
}

/** A stack or piece that has just come into the world, and lies nowhere yet. */
export function newStack({ st, store }: Game, item: number, num = 1): GoodsRecord {
  return { ...startingGoods, ...forge(st, item), id: store.newId(), base_id: item, num };
}

/** What makes a piece of gear its own: top attributes, drawn for it. Nothing for other items. */
export function forge(st: Lookups, item: number): Partial<GoodsRecord> {
  const gear = st.getEquipItem(item);
  if (!gear) return {};
  const top = pickSome(gear.high_attribute ?? [], gear.high_num ?? 0);
  const high_arr = top.map(([attr_id, attr_val]) => ({ attr_id, attr_val }));
  return { score: scoreOf(st, { base_id: item, refine_attr: [], high_arr }), high_arr };
}
