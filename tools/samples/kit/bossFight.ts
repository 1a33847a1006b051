import { loader, type Node } from '#engine';
import { startModules } from '../../controls/startModules';
import { bossLife } from './bossLife';
import { type Fighter, field } from './field';
import { stack } from './frame';
import { loadPictures, show } from './show';

const fonts = ['w_bmf', 'ori_bmf', 'red_bmf'];

/** The gatekeeper between three squads; one's own has just gone for the owner's. */
const fighters: readonly Fighter[] = [
  {
    model: 'keeper',
    at: [0.2, 1.3],
    turn: 176,
    clip: 'attack',
    time: 0.2,
    scale: 1.5,
    height: 2.5,
    hurt: ['ori_bmf', '-12480', 40, 170],
  },
  {
    model: 'tanke',
    at: [-0.8, -3.2],
    turn: 62,
    clip: 'attack',
    time: 0.45,
    hud: { name: '铁壁', life: 0.62, energy: 0.7 },
    effects: [['fx_guard_swing', 'mid']],
  },
  {
    model: 'cike',
    at: [0.5, -5.2],
    turn: 40,
    clip: 'attack',
    time: 0.5,
    hud: { name: '赤刃', life: 0.81, energy: 0.5 },
    effects: [['fx_blades_swing', 'mid']],
  },
  {
    model: 'nvqiangshou',
    at: [-1.5, -6.6],
    turn: 24,
    clip: 'attack',
    time: 0.35,
    hud: { name: '夜莺', life: 0.94, energy: 1 },
    effects: [['fx_rifle_fire', 'gun']],
  },
  {
    model: 'leiting',
    at: [1.6, -2.8],
    turn: -98,
    clip: 'skill',
    time: 0.5,
    hud: { name: '长夜·老周', life: 0.44, foe: true },
    hurt: ['w_bmf', '-3170', 90, -116],
    effects: [['fx_chain_load', 'gun']],
  },
  {
    model: 'tanke',
    at: [2.1, 0.3],
    turn: -60,
    clip: 'attack',
    time: 0.6,
    hud: { name: '老周', life: 0.7, foe: true },
  },
  {
    model: 'kongzhizhe',
    at: [-1.9, -0.6],
    turn: 52,
    clip: 'skill',
    time: 0.4,
    hud: { name: '北风灯塔', life: 0.9, foe: true },
  },
];

const rival = (model: string, name: string, life: number, isFighting = false) => ({
  skin: `uiRes/headicon/head_${model}.png`,
  name,
  cur_hp: { width: 122 * life },
  attack: isFighting ? 'uiRes/common2/icon_attribute_attack.png' : 'uiRes/worldBoss/icon_snatch.png',
});

const buttons = [
  { title: '鼓 舞', icon: 'uiRes/headicon/icon_hearten.png', cb: () => undefined },
  { title: '聊 天', icon: 'uiRes/guild/icon_chat.png', cb: () => undefined },
];

/** The fight for a world boss, with what stands over it. */
export async function bossFight(): Promise<Node> {
  await startModules();
  await loader.load(fonts.map((name) => `uiRes/bmfonts/${name}.fnt`));
  const view = await show('Scenes/BossCopy/WorldBossBattle.scene', {
    rad_box: false,
    headicon: 'uiRes/headicon/head_leiting.png',
    ownerName: '长夜·老周',
    ownerHp: { width: 66 },
    owner_add: '防御+10%',
    isSelf: false,
    rivalList: [
      rival('leiting', '长夜·老周', 0.44, true),
      rival('kongzhizhe', '北风灯塔', 0.9),
      rival('nvqiangshou', '铁轨食堂', 0.73),
      rival('cike', '第七哨', 0.28),
    ],
    duel_tip: { visible: true, duel_text: '你在和长夜·老周争夺归属' },
  });
  await loadPictures(buttons);
  const list = view.findDeep('rightList');
  if (list && 'setBtnList' in list && typeof list.setBtnList === 'function') list.setBtnList(buttons);
  const life = await bossLife({ model: 'keeper', name: '30级·门卫', bars: 3, left: 0.58, top: 137 });
  // comes last: it stops the time once it has been drawn
  const ground = await field({ map: 404301, at: [21.2, 30.7], angle: 36, fighters });
  return stack(ground, view, life);
}
