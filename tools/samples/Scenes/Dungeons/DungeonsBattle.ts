import { loader, type Node } from '#engine';
import { startModules } from '../../../controls/startModules';
import { type Fighter, field } from '../../kit/field';
import { digitPictures, fillButtons, flyingStars, writeDigits } from '../../kit/floorFight';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

const floor = 17;

/** Two of the squad still stand, before the man who works the lift. */
const fighters: readonly Fighter[] = [
  {
    model: 'porter',
    at: [0.3, 1.7],
    turn: 178,
    clip: 'attack',
    time: 0.3,
    scale: 1.3,
    hud: { name: '电梯员', life: 0.46, foe: true },
    hurt: ['ori_bmf', '-9260', 96, -20],
  },
  {
    model: 'walker',
    at: [-1.9, 0.9],
    turn: 150,
    clip: 'attack',
    time: 0.4,
    hud: { name: '游尸', life: 0.7, foe: true },
  },
  {
    model: 'walker',
    at: [2.2, 2.3],
    turn: 206,
    clip: 'walk',
    time: 0.3,
    hud: { name: '游尸', life: 1, foe: true },
  },
  { model: 'trooper', at: [1.9, 0.1], turn: 200, clip: 'dead', time: 1 },
  {
    model: 'tanke',
    at: [-0.5, -1.1],
    turn: 12,
    clip: 'attack',
    time: 0.45,
    hud: { name: '铁壁', life: 0.22, energy: 0.8 },
    hurt: ['red_bmf', '-1840', -120, -70],
    effects: [['fx_guard_swing', 'mid']],
  },
  {
    model: 'leiting',
    at: [0.9, -3],
    turn: -6,
    clip: 'skill',
    time: 0.5,
    hud: { name: '雷霆', life: 0.31, energy: 0.5 },
    effects: [['fx_chain_load', 'gun']],
  },
  { model: 'cike', at: [-1.9, -2.7], turn: 40, clip: 'dead', time: 1 },
];

/** Everybody a few steps towards the camera, so that what stands over the fight hides nobody. */
const nearer = (fighter: Fighter): Fighter => ({
  ...fighter,
  at: [fighter.at[0] + 0.2, fighter.at[1] - 1.7],
});

export default async function sample(): Promise<Node> {
  await startModules();
  await loader.load(['w_bmf', 'ori_bmf', 'red_bmf'].map((name) => `uiRes/bmfonts/${name}.fnt`));
  await loadPictures(digitPictures);
  const view = await show('Scenes/Dungeons/DungeonsBattle.scene', {
    _name: '变种危楼',
    _exp: '获得经验 :',
    _expNum: '12.6万',
    _bonus: '<span color="#7897C2">经验药水 : </span><span color="#62E643">2倍</span>',
    _des: '历史最高纪录：第17关\n勇闯24关，获得海量经验',
    floor_hand: { rotation: -90 + (180 * (floor - 1)) / 23 },
    inspire: { visible: true, _txt: '攻击、生命+30%' },
    _ready: false,
  });
  writeDigits(view, '_val', String(floor));
  writeDigits(view, '_min', '00');
  writeDigits(view, '_sec', '23');
  await fillButtons(view, 'list_help', [['鼓舞', 'guild/icon_hearten']]);
  const stars = await flyingStars([540, 650], [640, 380], [330, 150]);
  const ground = await field({ map: 403107, at: [1.4, 45.6], angle: 32, fighters: fighters.map(nearer) });
  return stack(ground, view, ...stars);
}
