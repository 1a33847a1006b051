import type { Goods, Pairs } from '#src/Its/Goods';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { GoodsRecord, PlayerRecord } from '../game/PlayerRecord';
import { putItem, takeItem } from './bag';
import { Deed, happened } from './deeds';
import { fillPool } from './experiencePool';
import { putGenes, sifted } from './genes';
import { changeMoney, isMoney, moneyOf } from './money';
import { putStones, stonesApart } from './stones';
import { withCardsUsed } from './supplyCards';
import { whole } from './whole';

/** How much of an item or a currency somebody has. */
export function owned({ assets, bag }: PlayerRecord, id: number): number {
  if (isMoney(id)) return assets[id] ?? 0;
  return bag.reduce((sum, { base_id, num }) => sum + (base_id === id ? num : 0), 0);
}

/** Takes items and money, so many times over; refuses when any of it is short. */
export function pay(client: Client, price: Pairs, times = 1): void {
  whole(times);
  const stacks = known(client, price).flatMap(([id, amount]) => {
    const total = whole(amount * times);
    if (!isMoney(id)) return takeItem(client, id, total);
    changeMoney(client, id, -total);
    happened(client, Deed.pay, total, id);
    return [];
  });
  tell(client, price, stacks);
}

/** Gives whatever it is; refuses when there is no room for it. The stacks that items went to come back. */
export function give(client: Client, goods: Goods): GoodsRecord[] {
  const { experience = 0 } = goods;
  const { items: remains, genes } = sifted(client, goods.genes ?? []);
  const { items, stones } = stonesApart(client, [...withCardsUsed(client, goods.items ?? []), ...remains]);
  const stacks = known(client, items).flatMap(([id, amount]) => {
    if (!isMoney(id)) return putItem(client, id, amount);
    changeMoney(client, id, amount);
    return [];
  });
  tell(client, items, stacks);
  if (stones.length > 0) putStones(client, stones);
  if (genes.length > 0) putGenes(client, genes);
  if (experience !== 0) fillPool(client, whole(experience));
  return stacks;
}

/** Refuses amounts that are not whole ones from 1 up, and items that don't exist. */
function known({ game }: Client, amounts: Pairs): Pairs {
  for (const [id, amount] of amounts) {
    whole(amount);
    if (!game.st.GetItemData(id)) throw new Refusal(ErrorCode.BAD_REQUEST);
  }
  return amounts;
}

/** Sends the new totals of what moved. */
function tell(client: Client, amounts: Pairs, stacks: readonly GoodsRecord[]): void {
  const money = new Set(amounts.map(([id]) => id).filter(isMoney));
  if (money.size > 0) client.push(10010005, { asset: moneyOf(client.player, money) });
  if (stacks.length > 0) client.push(10030002, { goods_msg: [...new Set(stacks)], location: 1 });
}
