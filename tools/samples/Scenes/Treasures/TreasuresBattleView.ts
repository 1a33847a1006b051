import { Image, loader, type Node, set } from '#engine';
import { type Fighter, field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

const fonts = ['hit_char_bmf', 'w_bmf', 'ori_bmf', 'red_bmf', 'green_bmf'];

const fighters: readonly Fighter[] = [
  {
    model: 'meter_reader',
    at: [0.2, 0.9],
    turn: 186,
    clip: 'attack',
    time: 0.16,
    scale: 1.3,
    height: 2.6,
    hurt: ['ori_bmf', '-9215', 130, 90],
    effects: [['fx_coil_hit', 'mid']],
  },
  {
    model: 'cike',
    at: [-1.7, -1.5],
    turn: 38,
    clip: 'attack',
    time: 0.5,
    hud: { name: '赤刃', life: 0.66, energy: 0.5 },
    effects: [['fx_blades_swing', 'mid']],
  },
  {
    model: 'tanke',
    at: [1.1, -1.9],
    turn: -18,
    clip: 'attack',
    time: 0.45,
    hud: { name: '铁壁', life: 0.81, energy: 0.3 },
    hurt: ['red_bmf', '-1840', 90, -60],
  },
  {
    model: 'kongzhizhe',
    at: [-0.9, -4.6],
    turn: 14,
    clip: 'attack',
    time: 0.4,
    hud: { name: '白鸽', life: 0.92, energy: 0.9 },
  },
  {
    model: 'leiting',
    at: [1.9, -4.4],
    turn: -22,
    clip: 'skill',
    time: 0.5,
    hud: { name: '雷霆', life: 0.58, energy: 0.2 },
    effects: [['fx_chain_load', 'gun']],
  },
];

const digit = (number: string) => `uiRes/neutralBossCopy/fclip_climb_${number}.png`;

/** The life of the one who holds the cave. */
async function life(left: number): Promise<Node> {
  const bars = ['uiRes/common1/blood_blue.png', 'uiRes/common1/blood_red.png'];
  await loadPictures(bars);
  const view = await show('Scenes/BossCommon/BossHpView.scene', {
    bossHpBox: { bottom: null, top: 120, centerX: -20 },
    icon: 'uiRes/headicon/head_meter_reader.png',
    lab_lv_and_name: '58级·摄影师',
    lab_max: 'x4',
    hpBar: { bar: { skin: bars[0] } },
  });
  const bar = set(new Image(), { skin: bars[1], grid: '6,4,6,4', width: 528 * left, height: 26 });
  view.findDeep('hpBar')?.addChild(bar);
  return view;
}

export default async function sample(): Promise<Node> {
  await loader.load(fonts.map((name) => `uiRes/bmfonts/${name}.fnt`));
  const time = ['0', '0', '3', '8'].map(digit);
  await loadPictures(time);
  const view = await show('Scenes/Treasures/TreasuresBattleView.scene');
  const places = ['_min', '_sec'].flatMap((name) => view.findDeep(name)?.children ?? []);
  for (const [i, place] of places.entries()) if (place instanceof Image) place.skin = time[i] ?? '';
  const bar = await life(0.44);
  // last, for it stops the time
  return stack(await field({ map: 404301, at: [18.6, 27.4], angle: 31, fighters }), view, bar);
}
