import type { Node } from '#engine';
import { startModules } from '../../../controls/startModules';
import { type Fighter, field } from '../../kit/field';
import { fillButtons } from '../../kit/floorFight';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';

const boss = (name: string, level: number, life: number, back = '') => ({
  bossName: name,
  bossLv: `${level}级`,
  hpBox: back ? false : { hp_bar: { width: 176 * life } },
  countDownBox: back ? { visible: true, countdownLabel: back } : false,
  liveStateLabel: back !== '',
});

const somebody = (model: string, name: string, at: Fighter['at'], turn: number, time: number): Fighter => ({
  model,
  at,
  turn,
  clip: 'run',
  time,
  hud: { name, life: 1, energy: 1 },
});

/** The queue before the gate; it never moves. */
const queue = (['walker', 'patrol', 'walker', 'porter', 'walker'] as const).map(
  (model, i): Fighter => ({
    model,
    at: [2.5 + (i % 2) * 0.25, -1.7 - i * 1.15],
    turn: -14 + (i % 3) * 9,
    clip: 'idle',
    time: i * 0.17,
  }),
);

/** Bosses side by side; one has ended his shift. */
const fighters: readonly Fighter[] = [
  {
    model: 'keeper',
    at: [-2.7, 2.6],
    turn: 168,
    clip: 'idle',
    time: 0.2,
    scale: 1.3,
    height: 2.6,
    boss: boss('门卫', 30, 0.57),
  },
  {
    model: 'driver',
    at: [0.2, 5.2],
    turn: 150,
    clip: 'dead',
    time: 1,
    scale: 1.3,
    height: 1.1,
    boss: boss('交警', 54, 0, '00:08:41'),
  },
  {
    model: 'purser',
    at: [2.6, 0.7],
    turn: 200,
    clip: 'idle',
    time: 0.5,
    scale: 1.2,
    height: 2.7,
    boss: boss('裁判', 78, 0.92),
  },
  somebody('tanke', '铁壁', [-0.4, -1.6], -24, 0.3),
  somebody('cike', '赤刃', [0.8, -2.7], -16, 0.7),
  somebody('leiting', '雷霆', [-1.3, -3.4], -20, 0.1),
  somebody('kongzhizhe', '北风·灯塔', [-2.7, -0.6], 64, 0.5),
  somebody('nvqiangshou', '铁轨·食堂', [1.1, 0.9], 80, 0.2),
];

export default async function sample(): Promise<Node> {
  await startModules();
  const view = await show('Scenes/BossCopy/WorldBossSafeZone.scene');
  await fillButtons(view, 'rightList', [
    ['屏 蔽', 'headicon/icon_shield_02'],
    ['聊 天', 'headicon/icon_chat'],
    ['Boss列表', 'headicon/icon_yaoshui'],
  ]);
  return stack(
    await field({ map: 401007, at: [25, 12], angle: 42, fighters: [...fighters, ...queue] }),
    view,
  );
}
