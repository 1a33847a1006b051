import { Image, loader, type Node, set } from '#engine';
import { type Fighter, field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

const fonts = ['hit_char_bmf', 'w_bmf', 'ori_bmf', 'red_bmf', 'green_bmf'];

const boss: Fighter = {
  model: 'brute',
  at: [0.3, 0.5],
  turn: 188,
  clip: 'attack',
  time: 0.42,
  scale: 1.25,
  height: 2.7,
};
const squad: readonly Fighter[] = [
  { model: 'tanke', at: [-0.7, -2.1], turn: 18, clip: 'attack', time: 0.45 },
  { model: 'cike', at: [1.6, -1.8], turn: -35, clip: 'attack', time: 0.5 },
  { model: 'leiting', at: [-1.9, -4.2], turn: 30, clip: 'skill', time: 0.5 },
  { model: 'nvqiangshou', at: [0.9, -5.1], turn: -8, clip: 'attack', time: 0.35 },
];
const shown: readonly Partial<Fighter>[] = [
  {
    hud: { name: '铁壁', life: 0.72, energy: 0.6 },
    hurt: ['red_bmf', '-2315', -90, -110],
    effects: [['fx_guard_swing', 'mid']],
  },
  { hud: { name: '赤刃', life: 0.83, energy: 0.4 }, effects: [['fx_blades_swing', 'mid']] },
  {
    hud: { name: '雷霆', life: 0.55, energy: 0.2 },
    hurt: ['green_bmf', '+860', 0, -130],
    effects: [['fx_chain_load', 'gun']],
  },
  { hud: { name: '夜莺', life: 0.94, energy: 1 }, effects: [['fx_rifle_fire', 'gun']] },
];

const lair = { map: 404301, at: [21.2, 30.7], angle: 31 } as const;

/** A boss in its lair, and the squad around it. */
async function fight(): Promise<Node> {
  await loader.load(fonts.map((name) => `uiRes/bmfonts/${name}.fnt`));
  return field({
    ...lair,
    fighters: [
      { ...boss, hurt: ['ori_bmf', '-8640', 150, 60], effects: [['fx_coil_hit', 'mid']] },
      ...squad.map((hero, i) => ({ ...hero, ...shown[i] })),
    ],
  });
}

/** The same place when it is over. */
export const lairAfter = (): Promise<Node> => field({ ...lair, fighters: [] });

/** The life of a boss: what is left of the present bar over the next. */
async function bossLife(left: number): Promise<Node> {
  const bars = ['uiRes/common1/blood_blue.png', 'uiRes/common1/blood_red.png'];
  await loadPictures(bars);
  const view = await show('Scenes/BossCommon/BossHpView.scene', {
    bossHpBox: { bottom: null, top: 216, centerX: -20 },
    icon: 'uiRes/headicon/head_brute.png',
    lab_lv_and_name: '45级·陨坑巨兽',
    lab_max: 'x8',
    hpBar: { bar: { skin: bars[0] } },
  });
  const bar = new Image();
  set(bar, { skin: bars[1], grid: '6,4,6,4', width: 528 * left, height: 26 });
  view.findDeep('hpBar')?.addChild(bar);
  return view;
}

export default async function sample(): Promise<Node> {
  return stack(
    await fight(),
    await show('Scenes/battle/BattleView.scene', { timerLabel: '00:38' }),
    await bossLife(0.62),
  );
}
