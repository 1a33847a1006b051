import type { Node } from '#engine';
import { type Fighter, field } from './field';

const ally = (name: string, life: number) => ({ hud: { name, life } });

/** One's own squad in front, two others at his sides. */
const fighters: readonly Fighter[] = [
  {
    model: 'carrier',
    at: [0.3, 0.9],
    turn: 184,
    clip: 'attack',
    time: 0.4,
    scale: 1.85,
    height: 2.2,
    hurt: ['ori_bmf', '-9640', 96, 196],
  },
  {
    model: 'tanke',
    at: [-1.05, -3.1],
    turn: 14,
    clip: 'attack',
    time: 0.45,
    hud: { name: '铁壁', life: 0.66, energy: 0.8 },
    hurt: ['red_bmf', '-1820', -60, 170],
    effects: [['fx_guard_swing', 'mid']],
  },
  {
    model: 'cike',
    at: [1.6, -2.4],
    turn: -30,
    clip: 'attack',
    time: 0.5,
    hud: { name: '赤刃', life: 0.82, energy: 0.4 },
    effects: [['fx_blades_swing', 'mid']],
  },
  {
    model: 'nvqiangshou',
    at: [0.9, -5.5],
    turn: -4,
    clip: 'attack',
    time: 0.35,
    hud: { name: '夜莺', life: 0.94, energy: 1 },
    effects: [['fx_rifle_fire', 'gun']],
  },
  { model: 'leiting', at: [-2.1, -1.4], turn: 56, clip: 'skill', time: 0.5, ...ally('豆豆', 0.7) },
  { model: 'kongzhizhe', at: [2.4, 0.2], turn: -74, clip: 'skill', time: 0.4, ...ally('老周', 0.88) },
];

/** Several squads meet a boss. */
export const meeting = (): Promise<Node> => field({ map: 401011, at: [16, 16], angle: 34, fighters });
