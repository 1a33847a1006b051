import { loader, type Node } from '#engine';
import { type Fighter, field } from '../../kit/field';
import { digitPictures, writeDigits } from '../../kit/floorFight';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

/** The guard who checks tickets, one by one, beside a train that has never left. */
const fighters: readonly Fighter[] = [
  {
    model: 'security',
    at: [0.4, 0.4],
    turn: 184,
    clip: 'attack',
    time: 0.42,
    scale: 1.45,
    hud: { name: '腐化保安', life: 0.38, foe: true },
    hurt: ['ori_bmf', '-11840', 110, 30],
  },
  {
    model: 'walker',
    at: [-1.9, 0.8],
    turn: 150,
    clip: 'attack',
    time: 0.5,
    hud: { name: '游尸', life: 0.5, foe: true },
  },
  {
    model: 'trooper',
    at: [2.3, 1.2],
    turn: 205,
    clip: 'attack',
    time: 0.3,
    hud: { name: '巡逻兵', life: 0.8, foe: true },
  },
  {
    model: 'tanke',
    at: [-0.5, -1.9],
    turn: 14,
    clip: 'attack',
    time: 0.45,
    hud: { name: '铁壁', life: 0.58, energy: 0.6 },
    effects: [['fx_guard_swing', 'mid']],
  },
  {
    model: 'cike',
    at: [1.6, -1.4],
    turn: -30,
    clip: 'attack',
    time: 0.5,
    hud: { name: '赤刃', life: 0.77, energy: 0.3 },
    effects: [['fx_blades_swing', 'mid']],
  },
  {
    model: 'nvqiangshou',
    at: [0.7, -4.6],
    turn: -4,
    clip: 'attack',
    time: 0.35,
    hud: { name: '夜莺', life: 0.94, energy: 1 },
    effects: [['fx_rifle_fire', 'gun']],
  },
  {
    model: 'leiting',
    at: [-1.7, -4],
    turn: 24,
    clip: 'skill',
    time: 0.5,
    hud: { name: '雷霆', life: 0.66, energy: 0.5 },
    effects: [['fx_chain_load', 'gun']],
  },
];

export default async function sample(): Promise<Node> {
  await loader.load(['w_bmf', 'ori_bmf', 'red_bmf'].map((name) => `uiRes/bmfonts/${name}.fnt`));
  await loadPictures(digitPictures);
  const light = (text: string) => `<span color='#ffc332'>${text}</span>`;
  const view = await show('Scenes/Hangouts/Hangouts_Battle.scene', {
    title: '当前关卡：检票口7关',
    reward: { visible: true, div_pass: `通关${light('检票口10关')}解锁${light('录音带')}` },
    unlock_icon: 'uiRes/goods/tape.png',
    _ready: false,
  });
  writeDigits(view, '_min', '00');
  writeDigits(view, '_sec', '38');
  return stack(await field({ map: 403107, at: [1.2, 30], angle: 34, fighters }), view);
}
