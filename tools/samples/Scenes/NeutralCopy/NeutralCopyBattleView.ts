import { Image, loader, type Node, set } from '#engine';
import { startModules } from '../../../controls/startModules';
import { type Fighter, field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';
import { frames } from '../../kit/things';

const fonts = ['w_bmf', 'ori_bmf', 'red_bmf'];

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

const button = (title: string, icon: string) => ({
  title,
  icon: `uiRes/${icon}.png`,
  cb: () => undefined,
});
const buttons = [
  button('鼓 舞', 'guild/icon_hearten'),
  button('屏 蔽', 'guild/icon_shield_02'),
  button('奖励总览', 'topFrame/icon_001'),
  button('聊 天', 'main-view/chat'),
];

const rank = (place: number, name: string, hurt: string, isMine = false) => ({
  txt_rank: String(place),
  txt_name: { text: name, color: isMine ? '#ffc332' : '#ffffff' },
  txt_hurt: { text: hurt, color: isMine ? '#ffc332' : '#ffffff' },
  mine: isMine,
});

const gene = (rare: number) => ({ frame: frames[rare], skin: 'uiRes/goods/gene.png' });

/** What is left of the present bar, over the next one. */
async function life(): Promise<Node> {
  const bars = ['uiRes/common1/blood_blue.png', 'uiRes/common1/blood_red.png'];
  await loadPictures(bars);
  const view = await show('Scenes/BossCommon/BossHpView.scene', {
    bossHpBox: { bottom: null, top: 216, centerX: -20 },
    icon: 'uiRes/headicon/head_carrier.png',
    lab_lv_and_name: '40级·送奶工',
    lab_max: 'x5',
    hpBar: { bar: { skin: bars[0] } },
  });
  const bar = new Image();
  set(bar, { skin: bars[1], grid: '6,4,6,4', width: 528 * 0.63, height: 26 });
  view.findDeep('hpBar')?.addChild(bar);
  return view;
}

/** Where they meet him. */
export const meeting = (): Promise<Node> => field({ map: 401011, at: [16, 16], angle: 34, fighters });

/** Second of five, and close behind the first. */
export default async function sample(): Promise<Node> {
  await startModules();
  await loader.load(fonts.map((name) => `uiRes/bmfonts/${name}.fnt`));
  const view = await show('Scenes/NeutralCopy/NeutralCopyBattleView.scene', {
    inspire: { visible: true, _txt: '伤害和生命+20%' },
    list_rank: [rank(1, '老周', '482万'), rank(2, '铁壁指挥官', '467万', true), rank(3, '豆豆', '391万')],
    txt_myhurt: '467万',
    list_award: [gene(5), gene(4), gene(4)],
  });
  await loadPictures(buttons);
  const list = view.findDeep('right_light');
  if (list && 'setBtnList' in list && typeof list.setBtnList === 'function') list.setBtnList(buttons);
  const bar = await life();
  // comes last: it stops the time once it has been drawn
  return stack(await meeting(), view, bar);
}
