import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  color,
  cover,
  fill,
  freeSign,
  grid,
  groupTitle,
  hbox,
  heading,
  image,
  itemCell,
  label,
  lineStop,
  middle,
  modelBox,
  number,
  page,
  plainButton,
  popup,
  primaryButton,
  richText,
  rulesButton,
  ui,
} from '../../kit';

/** Sign before the station; its word lies over its lower edge. */
const sign = (
  ref: string,
  name: string,
  skin: string,
  place: object,
  children: readonly LayoutNode[] = [],
): LayoutNode =>
  box(ref, { name, width: 88, height: 96, hit: 'area', ...place }, [...freeSign(skin), ...children]);

const word = (ref: string, text: string, tint: string): LayoutNode =>
  number(ref, text, { centerX: 0, bottom: 2, color: tint });

const figure = (text: string, ref: string, left: number): LayoutNode =>
  hbox('', { left, centerY: 0, height: 32, gap: 8 }, [
    caption('', text, { centerY: 0 }),
    label(ref, '', { centerY: 0, color: color.value }),
  ]);

/** What is different on this floor, for them and for us; longer texts push down what follows them. */
const mutations = [
  cover('win_mask', { visible: false }),
  box('variation_win', { ...middle, width: 620, height: 402, visible: false }, [
    popup(
      'win_bg',
      { title: '变异', width: 620, height: 425, close: 'win_close', centerY: null, top: 0 },
      [],
    ),
    groupTitle('它们', { left: 32, top: 94, width: 400 }),
    label('monster_vari', '', { left: 32, top: 134, width: 556, wordWrap: true, fontSize: 22, leading: 8 }),
    box('hero_attr', { left: 32, top: 241, width: 556, height: 150 }, [
      groupTitle('小队', { left: 0, top: 0, width: 400 }),
      label('hero_vari', '', { left: 0, top: 40, width: 556, wordWrap: true, fontSize: 22, leading: 8 }),
    ]),
  ]),
];

/** The line below the outposts: who waits at this stop, what he leaves, and how far it is to the next find. */
export default page([
  image('', 'uiRes/hangouts/platform.jpg', { left: 0, top: 96 }),
  box('spin', { centerX: 0, top: 834 }),
  box('huapin', { centerX: 0, top: 560 }),
  modelBox(
    'monster_model_show',
    'monster_texture',
    { centerX: 0, top: 240, width: 460, height: 690 },
    { size: 1120 },
  ),
  box('main_box', { ...fill, hit: 'through' }, [
    image('', ui.glass, { left: 24, right: 24, top: 180, height: 124 }),
    image('', ui.panel, { left: 24, right: 24, bottom: 232, height: 150 }, [
      grid('list_reward', itemCell(''), {
        left: 24,
        top: 44,
        width: 654,
        height: 92,
        repeatX: 5,
        repeatY: 1,
        gapX: 14,
      }),
    ]),
    richText('passState', '', { right: 128, top: 188, style: { fontSize: 21, color: color.caption } }),
    box('atlas_02', { name: 'box - atlas 02', left: 24, right: 24, top: 180, height: 340, hit: 'through' }, [
      image('', ui.lifeGround, { left: 40, width: 540, top: 72, height: 12 }),
      grid('monster_state', lineStop(), {
        name: 'list - monster state',
        left: 16,
        top: 50,
        width: 582,
        height: 56,
        repeatX: 10,
        repeatY: 1,
        gapX: 2,
      }),
      image('passUnlock', ui.emptyCell, { right: 14, top: 8, width: 80, height: 80 }),
      image('unlock_icon', '', { right: 18, top: 12, width: 72, height: 72, hit: 'area' }),
      sign('btn_rank', 'btn - rank', 'uiRes/main-view/play_rank.png', { left: -6, top: 148 }),
    ]),
    // records of the page's texts look for them here
    box('labels', { name: 'box - labels', ...fill, hit: 'through' }, [
      label('_passType', '', { left: 44, top: 191, bold: true, color: color.value }),
      label('_passnum', '', { left: 126, top: 191, bold: true, color: color.gold }),
      label('_passUnlock', '', {
        right: 24,
        top: 270,
        width: 108,
        align: 'center',
        fontSize: 21,
        overflow: 'ellipsis',
      }),
      number('_passRank', '', { left: 18, top: 398, width: 88, align: 'center', color: color.text }),
      caption('_reward', '', { left: 50, bottom: 346, fontSize: 22 }),
    ]),
    // no VIP grade has anything for the lair
    sign('btn_vip', 'btn_vip', 'uiRes/main-view/buff.png', { left: 18, top: 436, visible: false }, [
      word('', 'VIP功能', color.text),
    ]),
    box('atlas_01', { name: 'box - atlas 01', left: 0, right: 0, bottom: 132, height: 92 }, [
      plainButton('btn_clear', '', { name: 'btn - clear', x: 91, top: 4, width: 254, height: 84 }, [
        hbox('', { ...middle, height: 44, gap: 6 }, [
          richText('btn_clear_lable', '', { centerY: 0, style: { fontSize: 26, bold: true } }),
          image('coin', '', { centerY: 0, width: 40, height: 40 }),
          label('coin_num', '', { centerY: 0, fontSize: 26, bold: true }),
        ]),
      ]),
      primaryButton('btn_challage', '挑 战', {
        name: 'btn - challage',
        x: 405,
        top: 4,
        width: 254,
        height: 84,
      }),
    ]),
  ]),
  image('', ui.pill, { centerX: 0, top: 112, width: 400, height: 56 }, [
    hbox('', { ...middle, height: 40, gap: 12 }, [
      heading('monsterName', '', { centerY: 0 }),
      label('monsterLv', '', { centerY: 0, color: color.gold }),
    ]),
  ]),
  image('', ui.glass, { left: 24, right: 24, bottom: 392, height: 56 }, [
    figure('技能', 'monsterSkill', 24),
    figure('战力', 'monsterRes', 480),
  ]),
  rulesButton('rule_tips', { right: 24, top: 336 }),
  sign('look_variation', 'look_variation', 'uiRes/main-view/nav_gene.png', { right: 18, top: 436 }, [
    word('variation', '变异', color.gain),
  ]),
  ...mutations,
]);
