import { beforeEach, expect, test, vi } from 'vitest';
import { Label, type Node, RichText } from '#engine';
import { Language } from '#src/Const/Language';
import { GameConfig } from '#src/GameConfig';
import { smallStore } from '../../../test/smallStore';
import { frames, letPass, tap } from '../../../test/stage';
import { hearBelow, openViews } from '../../../test/views';
import common from '../Common/feature';
import { TipModule } from './TipModule';
import type { DetailsView } from './view/DetailsView';

const [alloy, crate, blade, hound, stone, gene, goods] = [20, 30, 40, 50, 60, 70, 80];
const [attack, health] = [11011, 11003];

const ninetySeconds = { res: { result: 1 }, is_activity: 1, time: 90 };
/** What the server says of the hound, now or later. */
let timeLeft: object | Promise<object>;

beforeEach(async () => {
  await openViews();
  GameConfig.init([common]);
  timeLeft = ninetySeconds;
  const thing = { rare: 4, src: 'a.png', sort: [0, 0] as [number, number] };
  const piece = {
    name: '',
    rare: 4,
    parts: 6,
    equip_lvl: 1,
    base_attribute: [[attack, 100]] as [number, number][],
  };
  const st = smallStore({
    cfg_language: Object.fromEntries(Object.values(Language).map((id) => [id, { zh: `<${id}>` }])),
    cfg_attribute: {
      [attack]: { display_name: '攻击', display_rule: 1 },
      [health]: { display_name: '生命', display_rule: 1 },
    },
    cfg_item: {
      [alloy]: { ...thing, name: '合金', type: 4, des1: '硬的' },
      [crate]: { ...thing, name: '箱子', type: 1, des1: '里面有：#别摇', dropid: 1, access: '商店,挂机' },
      [blade]: { ...thing, name: '长刀', type: 2, des1: '很长。'.repeat(400), price: [2, 800] },
      [hound]: { ...thing, name: '猎犬', type: 2, des1: '汪', activation_time: 7 },
      [stone]: { ...thing, name: '能石', type: 9, des1: '发烫' },
    },
    cfg_drop: { 1: { show_item: Array.from({ length: 9 }, () => [alloy, 2]) } },
    cfg_itemequip: {
      [blade]: {
        ...piece,
        high_attribute: [
          [attack, 1],
          [health, 2],
        ],
        high_num: 1,
      },
      [hound]: piece,
    },
    cfg_gene: { [gene]: { name: '猎手', icon: 'b.png' } },
    cfg_hero: { 2: { name: '刺客' } },
    cfg_marketItemgene: { [goods]: { item: [[alloy, 1]], discount: [[1, 50]] } },
    cfg_genefuse: { 5: { skill_lv: 1, attribute: [[health, 9]] } },
    cfg_energystone: { [stone]: { type: 2, energystone_attribute: [[health, 30]], conbination_property: 1 } },
    cfg_energystoneConbination: {
      1: { name: '燎原', rare: 4, energystone_id: [stone, 61], num_1: 2, attribute_1: [[attack, 5]] },
    },
  });
  Object.assign(m, {
    st,
    tip_m: new TipModule(m.uiMgr.app),
    YMain: { getCurrencyItemByType: () => ({ num: 120 }) },
    role_m: { tallestLevel: 9 },
    gm_m: { GetState: () => false },
    bag_m: {
      getItemById: (id: number) => ({
        base_id: id,
        refine_attr: [{ attr_id: attack, attr_val: 11 }],
        high_arr: [{ attr_id: health, attr_val: 7 }],
      }),
    },
    netMgr: {
      request: async (_id: number, _request: object, onReply: (reply: object) => void) =>
        onReply({ data: await timeLeft }),
    },
  });
});

/** Opens the tip and has it filled. */
async function open(fill: (detail: TipModule['detailPrefab']) => unknown): Promise<DetailsView> {
  m.tip_m.hideDetail();
  const detail = await m.tip_m.showDetail();
  if (detail) await fill(detail);
  frames(2);
  const tip = m.uiMgr.getUI('DetailsView');
  if (!tip) throw new Error('no tip');
  return tip;
}

/** All texts that show, from top to bottom. */
function textsIn(node: Node): string[] {
  if (!node.visible) return [];
  const own =
    node instanceof Label
      ? [node.text]
      : node instanceof RichText
        ? [node.markup.replace(/<.*?>/g, '|')]
        : [];
  return [...own, ...node.children.flatMap(textsIn)].filter(Boolean);
}

test('one window tells about a box, a piece of equipment, a gene and an energy stone', async () => {
  const box = await open(({ items }) => items(crate));
  expect(textsIn(box.ui.view_common).join()).toMatch(/^箱子,里面有：,(x2,合金,){9}别摇,<12013>,商店\|挂机$/);
  expect(box.ui.comp_things.cells.map(({ x }) => x)).toEqual([0, 106, 212, 318, 0, 106, 212, 318, 0]);

  const { view_common } = (await open(({ bag }) => bag(blade, blade))).ui;
  const equipment = textsIn(view_common).join();
  expect(equipment).toContain('|攻击: 111|');
  expect(equipment).toContain('|生命: 7|');
  expect(equipment).not.toContain(`<${Language.COM_RANDOM_ATT}>`);

  const ofClass = textsIn((await open(({ gene: show }) => show([gene, 5, 1, 2]))).ui.view_common);
  expect(ofClass).toContain('|生命: 9|');
  expect(ofClass.join()).toContain('刺客');
  const set = textsIn((await open(({ energy }) => energy(stone, 0, 1))).ui.view_common).join();
  expect(set).toContain('|燎原 (1/2)|');
});

test('what is long scrolls in the middle; tip and buttons stand in the middle of the screen together', async () => {
  const tip = await open(({ bag }) => bag(blade, blade));
  tip.comp_BtnArray([['装备', () => {}]]);
  frames(20, 50);
  const { ui } = tip;
  expect(ui.view_common.height).toBe(860);
  expect(ui.clip_panel.scrollBar.max).toBeGreaterThan(500);
  const left = ui.view_common.toStage(0, 0);
  const right = ui.list_btn.toStage(ui.list_btn.width, ui.list_btn.height);
  expect(left.x + right.x).toBeCloseTo(750);
  expect(right.y - left.y).toBeCloseTo(860);
});

test('a tap on a thing in a box tells about that in the same place', async () => {
  const { ui } = await open(({ items }) => items(crate));
  frames(20, 50);
  const { x, y } = ui.comp_things.cells[8]?.toStage(40, 40) ?? { x: 0, y: 0 };
  await tap(x, y);
  await vi.waitFor(() => expect(textsIn(ui.tip)).toEqual(['合金', '硬的']));
  await tap(20, 20);
  expect(m.uiMgr.isShowing('DetailsView')).toBe(false);
});

test('a second tap on a button that has closed the tip presses nothing below', async () => {
  const pressed = hearBelow();
  const tip = await open(({ items }) => items(alloy));
  tip.comp_BtnArray([['使用', () => m.tip_m.hideDetail()]]);
  frames(20, 50);
  const { x, y } = tip.ui.list_btn.toStage(50, 30);
  await tap(x, y);
  expect(m.uiMgr.isShowing('DetailsView')).toBe(false);
  frames(1, 100);
  await tap(x, y);
  expect(pressed).not.toHaveBeenCalled();
});

test('a second tap, half a second after the one that has opened a tip, buys nothing in it', async () => {
  const buy = vi.fn();
  const offer = async () => {
    const tip = await open(({ items }) => items(alloy));
    tip.comp_BtnArray([['购买', buy]]);
    return tip;
  };
  const { ui } = await offer();
  frames(20, 50);
  const { x, y } = ui.list_btn.toStage(50, 30);
  m.tip_m.hideDetail();
  await tap(x, y);
  await offer();
  frames(5, 100);
  await tap(x, y);
  expect(buy).not.toHaveBeenCalled();
  frames(20, 50);
  await tap(x, y);
  expect(buy).toHaveBeenCalledOnce();
});

test('fifty tips leave no line, star or countdown behind', async () => {
  const first = await open(({ items }) => items(alloy));
  const parts = (): number => first.ui.column.children.length + first.ui.clip_body.children.length;
  const before = [textsIn(first.ui.tip), parts()];
  for (let i = 0; i < 10; i++) {
    await open(({ gene: show }) => show([gene, 5, 1]));
    await open(({ items }) => items(crate));
    await open(({ energy }) => energy(stone, 0, 1));
    await open(({ bag }) => bag(blade, blade));
    const timed = await open(({ bag }) => bag(hound, hound));
    await vi.waitFor(() => expect(textsIn(timed.ui.tip).at(-1)).toContain('0天00时01分30秒'));
  }
  const last = await open(({ items }) => items(alloy));
  frames(60, 50);
  expect([textsIn(last.ui.tip), parts()]).toEqual(before);
});

test('a tip shows before the server has answered, gives way to the next one, and does without a refused answer', async () => {
  let tell = (_time: typeof timeLeft): void => {};
  timeLeft = new Promise((settle) => {
    tell = settle;
  });
  const slow = await open(({ bag }) => bag(hound, hound));
  expect(textsIn(slow.ui.tip)).toContain('汪');
  const quick = await open(({ items }) => items(alloy));
  tell(ninetySeconds);
  await letPass(50);
  expect(textsIn(quick.ui.tip)).toEqual(['合金', '硬的']);

  timeLeft = { res: { result: 5 } };
  const { ui } = await open(({ bag }) => bag(hound, hound));
  expect(textsIn(ui.view_common).at(-1)).toBe('汪');
});

test('the price follows the count, and turns red when the player has less', async () => {
  const { ui } = await open(({ shop }) => shop(1, goods, 3));
  frames(20, 50);
  const { x, y } = ui.btn_plus.toStage(30, 30);
  const seen: (string | undefined)[] = [];
  for (let taps = 0; taps < 4; taps++) {
    seen.push(textsIn(ui.view_common).at(-1));
    await tap(x, y);
  }
  expect(seen.map((line) => line?.replace(/^\S+ /, ''))).toEqual(['50', '100', '|150|', '|150|']);
});
