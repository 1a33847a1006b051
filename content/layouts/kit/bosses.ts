import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, hbox, image } from './boxes';
import { plainButton, primaryButton } from './buttons';
import { progressBar } from './controls';
import { groupTitle } from './frames';
import { grid, list } from './lists';
import { fill, middle, node, type Place, type Props } from './node';
import { starsBelow } from './signs';
import { caption, heading, label, number } from './texts';

/** Set while one wants to hear that the boss is back. */
const follow = (): readonly LayoutNode[] => {
  const { skin, states } = ui.checkBox;
  const look = { skin, states, right: 12, centerY: 0, touchable: false };
  return [
    caption('', '关注：', { name: 'checkTip', right: 62, top: 25 }),
    box('', { name: 'checkBox', right: 0, top: 2, width: 170, height: 72, hit: 'area' }, [
      node('Button', '', look),
      node('Button', '', { ...look, name: 'checked', selected: true, visible: false }),
    ]),
  ];
};

/** A boss that squads fight over: its life, or when it comes back, and how many are there. */
const bossRow = (): LayoutNode =>
  box('', { width: 702, height: 148 }, [
    image('', ui.row, { name: 'bg', ...fill }),
    image('', ui.selectedRow, { name: 'selectedBg', ...fill, visible: false }),
    image('', ui.heroFrame, { left: 14, centerY: 0, width: 116, height: 116 }),
    image('', '', { name: 'bossIcon2', left: 18, centerY: 0, width: 108, height: 108 }),
    heading('', '', { name: 'name', left: 148, top: 14 }),
    caption('', '', { name: 'bossLevel', left: 148, top: 22, width: 356, align: 'right', fontSize: 20 }),
    progressBar('', 'red', { name: 'hpPro', left: 148, top: 62, width: 356, height: 26 }),
    number('', '', { name: 'hpProVal', left: 148, top: 63, width: 356, align: 'center' }),
    caption('', '抢夺队伍：', { left: 148, bottom: 18 }),
    label('', '', { name: 'bossPerson', left: 252, bottom: 17, fontSize: 22, color: color.value }),
    ...follow(),
    box('', { name: 'log', right: 0, bottom: 2, width: 170, height: 72, hit: 'area' }, [
      caption('', '归属记录', { right: 38, centerY: 0, color: color.text }),
      image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 14, centerY: 0, width: 14, height: 22 }),
    ]),
    label('', '', {
      name: 'openTip',
      right: 16,
      centerY: 0,
      width: 166,
      align: 'right',
      wordWrap: true,
      fontSize: 21,
      leading: 6,
      color: color.caption,
      visible: false,
    }),
  ]);

/** Bosses one below the other; the box of `bossStage` opens under the chosen one. */
export function bossList(ref: string, props: Props<'List'>, row = bossRow()): LayoutNode {
  return list(ref, row, {
    class: 'Bus/Common/ComboListRunTime',
    gapY: 12,
    selectEnable: true,
    ...props,
  });
}

/** A boss that one fights alone, 702 × 104: his head, his level, and what opens him. */
export const soloBossRow = (): LayoutNode =>
  box('', { width: 702, height: 104 }, [
    image('', ui.row, { name: 'bg', ...fill }),
    image('', ui.heroFrame, { left: 12, centerY: 0, width: 80, height: 80 }),
    image('', '', { name: 'bossIcon', left: 15, centerY: 0, width: 74, height: 74 }),
    heading('', '', { name: 'name', left: 110, top: 17 }),
    caption('', '', { name: 'bossLevel', left: 110, bottom: 17 }),
    label('', '', { name: 'openTip', right: 20, centerY: 0, fontSize: 21, color: color.loss }),
  ]);

/** One of the three pages of bosses, side by side; the view gives the open one its amber ground. */
export function bossPage(ref: string, text: string, column: number): LayoutNode {
  return node('Button', ref, {
    skin: 'uiRes/common2/ty_btn_paging2.png',
    grid: '14,14,14,14',
    left: 24 + column * 238,
    top: 198,
    width: 226,
    height: 72,
    label: text,
    labelStyle: { fontSize: 26, color: color.text },
  });
}

/** Something that a boss drops; of a gene also its stars, and for whom it is. */
const dropCell = (): LayoutNode =>
  box('', { width: 92, height: 92 }, [
    image('', ui.itemFrames[3], { name: 'frame', ...fill }),
    image('', '', { name: 'icon', ...middle, width: 80, height: 80 }),
    number('', '', { name: 'num', right: 8, bottom: 5 }),
    starsBelow(92, 0.74),
    image('', '', { name: 'role_skin', left: 4, top: 4, width: 36, height: 36, visible: false }),
  ]);

/** What is told about a boss: a caption, the reference of what stands behind it, and its colour. */
type Fact = readonly [text: string, ref: string, tint: string];

interface BossStage extends Place {
  /** Two lines under his sentence. */
  readonly facts?: readonly [Fact, Fact];
  /** Buttons at its foot: the amber one leads into the fight. */
  readonly foot?: readonly LayoutNode[];
}

const owners: readonly [Fact, Fact] = [
  ['上次归属', 'last_owner', color.gold],
  ['击败后', 'returns_in', color.value],
];

/** The way into the fight. */
export const enterButton = (): LayoutNode =>
  primaryButton('startBtn', '进 入', { right: 20, bottom: 16, width: 290, height: 80 });

/** The same, and what one may read before. */
const bossFoot: readonly LayoutNode[] = [
  plainButton('detailsDrop', '奖励总览', {
    left: 24,
    bottom: 20,
    width: 190,
    height: 72,
    labelStyle: { fontSize: 26 },
  }),
  enterButton(),
];

/** What one pays to go in: `frame`, `icon`, and how many of how many in `num`. */
export function entryPass(): LayoutNode {
  return box('cost_item', { left: 262, bottom: 16, width: 104, height: 80, hit: 'area' }, [
    image('', ui.itemFrames[3], { name: 'frame', centerX: 0, top: 0, width: 56, height: 56 }),
    image('', '', { name: 'icon', centerX: 0, top: 3, width: 50, height: 50 }),
    number('', '', { name: 'num', left: 0, right: 0, bottom: -6, align: 'center', fontSize: 22 }),
  ]);
}

/**
 * The chosen boss in its place, 548 high: `boss_pic` is his picture from `hero_pics`, `boss_says` his sentence; beside
 * him who owned him last, and what he drops.
 */
export function bossStage(
  picture: string,
  { facts = owners, foot = bossFoot, ...place }: BossStage = {},
): LayoutNode {
  const line = (text: string, ref: string, top: number, tint: string) =>
    hbox('', { left: 28, top, height: 30, gap: 4 }, [
      caption('', text, { centerY: 0, color: color.text }),
      label(ref, '', { centerY: 0, fontSize: 22, color: tint }),
    ]);
  return image('detailsBox', picture, { x: 3, width: 696, height: 548, hit: 'area', ...place }, [
    box('', { right: 2, top: 2, width: 420, height: 420, clip: { x: 0, y: 0, width: 420, height: 420 } }, [
      image('boss_pic', '', { right: 26, bottom: -6, width: 304, height: 435 }),
    ]),
    heading('boss_says', '', { left: 12, top: 22, fontSize: 34 }),
    ...facts.map(([text, ref, tint], i) => line(text, ref, 78 + i * 33, tint)),
    box('gene_box', { left: 28, top: 154, width: 210, height: 132 }, [
      groupTitle('基因掉落', { left: 0, top: 0, width: 200 }),
      grid('geneDrop', dropCell(), {
        left: 0,
        top: 40,
        width: 210,
        height: 92,
        repeatY: 1,
        gapX: 14,
        scroll: 'horizontal',
      }),
    ]),
    groupTitle('道具掉落', { left: 28, top: 304, width: 200 }),
    grid('itemDrop', dropCell(), {
      left: 28,
      top: 344,
      width: 571,
      height: 92,
      repeatY: 1,
      gapX: 34,
      scroll: 'horizontal',
    }),
    ...foot,
  ]);
}

/** How much radiation one has taken in; the bar is full at 139. */
export function radiationBox(place: Place = {}): LayoutNode {
  return image('rad_box', ui.glass, { left: 24, top: 24, width: 300, height: 72, ...place }, [
    image('', 'uiRes/skill/radiation.png', { left: 14, centerY: 0, width: 48, height: 48 }),
    image('', ui.lifeGround, { left: 74, centerY: 0, width: 143, height: 20 }),
    image('rad_bar', 'uiRes/common1/progress_02.png', {
      grid: '6,4,6,4',
      left: 76,
      centerY: 0,
      width: 139,
      height: 16,
    }),
    label('rad_num', '', { right: 14, centerY: 0, fontSize: 20, color: color.gold }),
  ]);
}
