import { loader, type Node } from '#engine';
import { startModules } from '../../../controls/startModules';
import { type Fighter, field } from '../../kit/field';
import { digitPictures, flyingStars, writeDigits } from '../../kit/floorFight';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

/** Back to back, with the dead all around. */
const squad: readonly Fighter[] = [
  {
    model: 'tanke',
    at: [-0.7, -0.3],
    turn: -30,
    clip: 'attack',
    time: 0.45,
    hud: { name: '铁壁', life: 0.62, energy: 0.8 },
    effects: [['fx_guard_swing', 'mid']],
  },
  {
    model: 'cike',
    at: [0.9, -0.4],
    turn: 60,
    clip: 'attack',
    time: 0.5,
    hud: { name: '赤刃', life: 0.8, energy: 0.4 },
    effects: [['fx_blades_swing', 'mid']],
  },
  {
    model: 'leiting',
    at: [0.2, -2.1],
    turn: 130,
    clip: 'skill',
    time: 0.5,
    hud: { name: '雷霆', life: 0.5, energy: 1 },
    effects: [['fx_chain_load', 'gun']],
  },
];

const horde: readonly Fighter[] = Array.from({ length: 13 }, (_, i) => {
  const turn = (i / 13) * 2 * Math.PI + 0.3;
  const far = 2.7 + (i % 3) * 0.75;
  const isDown = i % 5 === 3;
  return {
    model: ['walker', 'trooper', 'walker', 'carrier'][i % 4] ?? 'walker',
    at: [Math.sin(turn) * far * 0.82, Math.cos(turn) * far - 1],
    turn: (turn * 180) / Math.PI + 180,
    clip: isDown ? 'dead' : i % 2 ? 'attack' : 'walk',
    time: isDown ? 1 : 0.2 + (i % 4) * 0.2,
    ...(i === 1 && { hurt: ['ori_bmf', '-5260', -30, -90] as const }),
  };
});

export default async function sample(): Promise<Node> {
  await startModules();
  await loader.load(['w_bmf', 'ori_bmf', 'red_bmf'].map((name) => `uiRes/bmfonts/${name}.fnt`));
  await loadPictures(digitPictures);
  const view = await show('Scenes/DungeonsExp/DungeonsExpBattle.scene', {
    _cycle: '当前第1波',
    _kill: '怪物击杀数量 : 58',
    _allExp: '经验 : 8.6万',
    _val: 'uiRes/expDungeon/img_flatfont_score_A.png',
    next_bar: { value: 0.8 },
    _des: `再击杀<span color='#2CE309'>2</span>只怪物<br/>额外获得${'&nbsp;'.repeat(10)}经验`,
    _expNum: '1.9万',
    inspire: { visible: true, _txt: '攻击、生命+20%' },
    _ready: false,
  });
  writeDigits(view, '_min', '00');
  writeDigits(view, '_sec', '07');
  const stars = await flyingStars([560, 640], [430, 330], [130, 205]);
  const ground = await field({ map: 401007, at: [25.8, 11.4], angle: 34, fighters: [...squad, ...horde] });
  return stack(ground, view, ...stars);
}
