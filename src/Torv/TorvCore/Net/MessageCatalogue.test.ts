/*
 * Checks the message types by sending payloads through `encode`, `decode` and `verify` and
 * comparing what comes out. The cases cover defaults, required fields, cut bytes and wrong values.
 * Encoding shares one writer between bodies, so `finish` takes the bytes of each before the next
 * begins.
 */
import { expect, test } from 'vitest';
import { vorlane_pt } from '#messages';

const { Pt_EquipList, Pt_GoodsMsg, Pt_Pos, Pt_pos, Sc_10010001, Sc_10030002 } = vorlane_pt;

test('all but a few requests have a reply', () => {
  const names = Object.keys(vorlane_pt);
  const requests = names.filter((name) => name.startsWith('Cs_')).map((name) => name.slice(3));
  const replies = new Set(names.filter((name) => name.startsWith('Sc_')).map((name) => name.slice(3)));
  // The list is exact: a new request without a reply fails here, and so does a reply added for one
  // of these.
  expect(requests.filter((id) => !replies.has(id)).sort()).toEqual([
    '10010007',
    '10130005',
    '10130007',
    '10150008',
    '10220005',
  ]);
  expect(Pt_Pos).not.toBe(Pt_pos);
});

test('a body carries what was set, and absent fields read their defaults', () => {
  // The id is 2 ** 53 - 1, the largest safe integer, so a narrower field would change it. The
  // empty hero still takes its place in the list.
  const role_info = {
    role_id: 9007199254740991,
    nickname: '',
    hero_list: [{ id: 7, hero_name: '艾米' }, {}],
  };
  const bytes = Sc_10010001.encode({ res: { result: 1, param: ['a', ''] }, role_info }).finish();
  const reply = Sc_10010001.decode(bytes);
  expect(Sc_10010001.verify(reply)).toBeNull();
  expect(reply).toMatchObject({ res: { result: 1, param: ['a', ''] }, role_info });
  expect(reply.role_info?.vip_exp).toBe(0);
  expect(reply.role_info?.asset).toEqual([]);
  // `asset` is there because a new record gets its own empty lists, `nickname` because even an
  // empty text was sent. `vip_exp` is only read through the prototype.
  expect(Object.keys(reply.role_info ?? {}).sort()).toEqual(['asset', 'hero_list', 'nickname', 'role_id']);
  expect(Sc_10010001.decode(Sc_10010001.encode({ res: {} }).finish()).role_info).toBeNull();
});

test('a body that failed half-way leaves nothing in the next one', () => {
  // An object without a prototype cannot become a string, so writing fails inside the nested
  // record.
  const nickname = Object.create(null);
  expect(() => Sc_10010001.encode({ res: {}, role_info: { nickname } })).toThrow();
  // Field 1 with wire type 2 gives the tag 1 << 3 | 2 = 10; the 0 is the length of the empty
  // `res`.
  expect([...Sc_10010001.encode({ res: {} }).finish()]).toEqual([10, 0]);
});

test('bytes that are no whole body are refused', () => {
  const bytes = Sc_10030002.encode({ goods_msg: [{ id: 1, base_id: 20093, num: 3 }], location: 1 }).finish();
  const readable = [...bytes.keys()].filter((length) => {
    try {
      return Sc_10030002.decode(bytes.subarray(0, length));
    } catch {
      return false;
    }
  });
  // Only cuts between fields can be read: before everything, and before the tag and value of
  // `location`, one byte each.
  expect(readable).toEqual([0, bytes.length - 2]);
  expect(() => Sc_10010001.decode(new Uint8Array())).toThrow('res is missing');
});

test.each([
  [{ goods_msg: [{ id: '5' }] }, 'goods_msg: id: number expected'],
  [{ goods_msg: [{ num: Number.NaN }] }, 'goods_msg: num: number expected'],
  [{ goods_msg: [5] }, 'goods_msg: record expected'],
  [{ goods_msg: {} }, 'goods_msg: list expected'],
  [{ location: 2 ** 31 }, 'location: integer of 32 bits expected'],
  [{ location: [1] }, 'location: single value expected'],
  [{ location: null, goods_msg: undefined }, null],
])('verify names what does not fit: %j', (payload, fault) => {
  expect(Sc_10030002.verify(payload)).toBe(fault);
});

test('records know their type', () => {
  const worn: object = Pt_EquipList.decode(Pt_EquipList.encode({ id: 5 }).finish());
  expect(worn instanceof Pt_EquipList).toBe(true);
  expect(worn instanceof Pt_GoodsMsg).toBe(false);
});
