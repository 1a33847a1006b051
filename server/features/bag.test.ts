import { beforeEach, expect, it } from 'vitest';
import { startGame, type TestClient } from '../../test/testGame';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';

const st = readTables();
/** An item that can be sold and kept, and gifts: one gives all, one a choice. */
const rows = [...st.getAllItem().values()];
const idOf = (is: (row: (typeof rows)[number]) => unknown) => rows.find(is)?.id ?? 0;
const piece = idOf((row) => row.price && row.put_entrepot && st.getEquipItem(row.id));
const gift = idOf(({ dropid }) => dropid && st.getGiftType(dropid) !== 3);
const choice = idOf(({ dropid }) => dropid && st.getGiftType(dropid) === 3);

let client: TestClient;
const ask = (id: number, request: object) => client.ask(id, request);

beforeEach(() => {
  const bag = [piece, gift, choice].map((base_id, i) => ({ id: i + 1, base_id, num: i ? 3 : 1 }));
  client = startGame({ bag }, { st });
});

it('sells for the price, and never more than there is', () => {
  const [currency = 0, each] = st.GetItemData(piece)?.price ?? [];
  const before = client.player.assets[currency] ?? 0;
  expect(() => ask(10030003, { id: 1, num: 2 })).toThrow(`${ErrorCode.NO_MATERIAL}`);
  ask(10030003, { id: 1, num: 1 });
  expect(client.player.assets[currency]).toBe(before + (each ?? 0));
  expect(client.player.bag.some(({ id }) => id === 1)).toBe(false);
});

it('moves a stack into the warehouse and back under its own number', () => {
  ask(10030004, { id: 1 });
  expect(client.told.map(({ message }) => message)).toMatchObject([
    { location: 2, goods_msg: [{ id: 1, num: 1 }] },
    { location: 1, goods_msg: [{ id: 1, num: 0 }] },
  ]);
  ask(10030006, { id: 1 });
  expect(client.player.bag.some(({ id }) => id === 1)).toBe(true);
});

it('opens gifts, and of a choice gives only what was chosen from it', () => {
  const all = st.getGiftAllItemsAndGenes(st.GetItemData(gift)?.dropid).items ?? [];
  const base_goods_list = all.map(([base_id, num]) => ({ base_id, num: num * 2 }));
  expect(ask(10030007, { id: 2, use_num: 2 })).toMatchObject({ base_goods_list });
  expect(() => ask(10030007, { id: 3, use_num: 1, select_id: piece })).toThrow(`${ErrorCode.NOT_TO_USE}`);
  const chosen = st.getGiftAllItemsAndGenes(st.GetItemData(choice)?.dropid).items?.[0]?.[0];
  const reply = ask(10030007, { id: 3, use_num: 1, select_id: chosen });
  expect(reply).toMatchObject({ base_goods_list: [{ base_id: chosen }], base_gene_list: [] });
  expect(client.player.bag.find(({ id }) => id === 3)?.num).toBe(2);
});
