import { General } from '#src/Const/General';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { GoodsRecord } from '../game/PlayerRecord';
import { whole } from './whole';

/** Where stacks lie, as messages name it. */
export enum Place {
  bag = 1,
  warehouse = 2,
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
  const { bag } = client.player;
  const room = client.game.st.generalCfg(General.bag) ?? 0;
  if (bag.length + pieces.length > room) throw new Refusal(ErrorCode.BAG_FULL);
  if (pieces.length === 0) return;
  bag.push(...pieces);
  client.push(10030002, { goods_msg: [...pieces], location: Place.bag });
}

/** Moves a whole stack between bag and warehouse, where `room` stacks fit. */
export function moveStack(client: Client, id: number, to: Place, room: number): void {
  const { bag, warehouse } = client.player;
  const [source, target] = to === Place.bag ? [warehouse, bag] : [bag, warehouse];
  const stack = source.find((one) => one.id === id);
  if (!stack) throw new Refusal(ErrorCode.NO_MATERIAL);
  if (target.length >= room)
    throw new Refusal(to === Place.bag ? ErrorCode.BAG_FULL : ErrorCode.STORAGE_FULL);
  const moved = { ...stack };
  source.splice(source.indexOf(stack), 1);
  target.push(moved);
  // it appears before it is gone, or the client would take it for a gain
  client.push(10030002, { goods_msg: [moved], location: to });
  client.push(10030002, {
    goods_msg: [{ ...moved, num: 0 }],
    location: to === Place.bag ? Place.warehouse : Place.bag,
  });
}

/** Puts together what lies in several stacks without need. */
export function tidy(client: Client, place: Place, isAlone: (item: number) => boolean): void {
  const stacks = place === Place.bag ? client.player.bag : client.player.warehouse;
  const changed = new Set<GoodsRecord>();
  for (const stack of [...stacks]) {
    if (isAlone(stack.base_id)) continue;
    const first = stacks.find(({ base_id }) => base_id === stack.base_id);
    if (!first || first.id === stack.id) continue;
    first.num += stack.num;
    stack.num = 0;
    stacks.splice(stacks.indexOf(stack), 1);
    changed.add(first).add(stack);
  }
  if (changed.size > 0) client.push(10030002, { goods_msg: [...changed], location: place });
}
