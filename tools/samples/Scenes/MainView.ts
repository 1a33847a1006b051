import { Box, Image, Label, loader, type Node, RichText, set } from '#engine';
import { field } from '../kit/field';
import { stack } from '../kit/frame';
import { squad } from '../kit/heroes';
import { loadPictures, show } from '../kit/show';

const sign = (name: string, icon: string, dot = false) => ({
  name,
  skin: `uiRes/main-view/${icon}.png`,
  dot,
});

const lives = [0.92, 0.74, 0.55, 0.83];

/** Lines of the chat: number of the channel, its name, who says what. */
const chat = [
  [6, '系统', '夜枭小队占领了车坟 1-3'],
  [1, '本服', '老周: 有人一起打陨坑巨兽吗？'],
  [2, '兵团', '铁手: 今晚八点集合，别迟到'],
] as const;

function chatLine([channel, name, text]: (typeof chat)[number]): Node {
  const line = new Box();
  const plate = new Image();
  set(plate, {
    skin: `uiRes/chat/lab_chat_channel_${channel}.png`,
    grid: '9,9,9,9',
    width: 56,
    height: 25,
  });
  line.addChild(plate);
  for (const [x, size, color, content] of [
    [8, 20, '#ffffff', name],
    [66, 21, '#e5e5e5', text],
  ] as const) {
    const label = new Label();
    set(label, { x, y: size === 20 ? 0 : -1, fontSize: size, color, text: content });
    line.addChild(label);
  }
  line.height = 26;
  return line;
}

export async function mainView(content: object = {}): Promise<Node> {
  const [first, ...others] = squad.map(([model, name, level, rank], i) => ({
    name,
    skin: `uiRes/headicon/head_${model}.png`,
    rank_num: String(level),
    rank_bg: `uiRes/advanced/junjie_0${rank}.png`,
    life: lives[i] ?? 1,
  }));
  const heads = others.map(({ skin, rank_num, rank_bg, life }) => ({
    heroBox: { skin, rank_num, rank_bg },
    hp: { width: 98 * life },
  }));
  await loadPictures([
    first,
    others,
    'uiRes/common2/ty_fclip_VIP_7.png',
    'uiRes/chat/lab_chat_channel_1.png',
  ]);
  const view = await show('Scenes/MainView.scene', {
    r_skin: first?.skin,
    img_rank: first?.rank_bg,
    rank_num: first?.rank_num,
    r_hp: { width: 88 * (first?.life ?? 1) },
    nick_name: '铁壁指挥官',
    power: '128400',
    one: 'uiRes/common2/ty_fclip_VIP_7.png',
    txt_time: '21:34:08',
    currencyList: [
      { icon: 'uiRes/common2/coin.png', num: '98.4万' },
      { icon: 'uiRes/common2/icon_diamond.png', num: '12480' },
    ],
    hangup_name: '车坟 1-3',
    exp_speed: 'EXP: 3.6万/分钟',
    hand_cd: { text: '可领取', color: '#62E643' },
    role_list: [...heads, { heroBox: false, hp: false, hp_skin: false, add: true }],
    award_box: { dot: true },
    awards_skin: 'uiRes/goods/elite_box.png',
    awardName: '精英补给箱',
    awardNum: { text: '*2', x: 106 },
    ...content,
  });
  const liquid = new Image();
  set(liquid, { skin: 'uiRes/main-view/exp_liquid.png', x: 11, y: 11 });
  view.findDeep('mask_exp_box')?.addChild(liquid);
  const goal = new RichText();
  set(goal.style, { fontSize: 23, color: '#ffffff' });
  set(goal, {
    width: 370,
    markup: "清理旧城枢纽的变异犬 (<span style='color:#5cb348'>10/10</span>)",
  });
  view.findDeep('desc_box')?.addChild(goal);
  for (const line of chat) view.findDeep('common_chat_vbox')?.addChild(chatLine(line));
  return view;
}

export default async function sample(): Promise<Node> {
  await loader.load([
    'uiRes/bmfonts/hit_char_bmf.fnt',
    'uiRes/bmfonts/w_bmf.fnt',
    'uiRes/bmfonts/ori_bmf.fnt',
    'uiRes/bmfonts/red_bmf.fnt',
  ]);
  const fight = await field({
    map: 401011,
    at: [73, 41.2],
    angle: 33,
    fighters: [
      {
        model: 'tanke',
        at: [-0.7, 0.6],
        turn: 25,
        clip: 'attack',
        time: 0.45,
        hud: { name: '铁壁', life: 0.92, energy: 0.6 },
      },
      {
        model: 'cike',
        at: [1.1, 0.1],
        turn: 25,
        clip: 'attack',
        time: 0.5,
        hud: { name: '赤刃', life: 0.83, energy: 0.4 },
        effects: [['fx_blades_swing', 'mid']],
      },
      {
        model: 'nvqiangshou',
        at: [0.4, -2],
        turn: 5,
        clip: 'attack',
        time: 0.35,
        hud: { name: '夜莺', life: 0.74, energy: 1 },
      },
      {
        model: 'leiting',
        at: [-1.6, -1.4],
        turn: 25,
        clip: 'skill',
        time: 0.5,
        hud: { name: '雷霆', life: 0.55, energy: 0.2 },
        effects: [['fx_chain_load', 'gun']],
      },
      {
        model: 'walker',
        at: [0.3, 2.3],
        turn: 195,
        clip: 'attack',
        time: 0.5,
        hud: { name: '游尸', life: 0.35, foe: true },
      },
      {
        model: 'hound',
        at: [1.9, 1.9],
        turn: 205,
        clip: 'attack',
        time: 0.4,
        hud: { name: '变异犬', life: 0.5, foe: true },
        height: 1.3,
        hurt: ['ori_bmf', '-1273', -20, -128],
      },
      {
        model: 'walker',
        at: [-2, 2.2],
        turn: 150,
        clip: 'run',
        time: 0.3,
        hud: { name: '游尸', life: 1, foe: true },
      },
    ],
  });
  const left = [
    sign('首领', 'play_boss', true),
    sign('任务', 'play_task', true),
    sign('速战', 'play_quick'),
    sign('竞技', 'play_arena'),
    sign('兵团', 'play_guild'),
  ];
  const right = [
    sign('福利', 'act_welfare', true),
    sign('签到', 'act_signin', true),
    sign('商城', 'act_shop'),
    sign('祈愿', 'act_pray'),
    sign('寻猎', 'act_hunt'),
  ];
  const icons = ['nav_city'].map((name) => `uiRes/main-view/${name}.png`);
  await loadPictures([left, right, icons]);
  const main = await mainView({
    maincity: { skin: icons[0] },
    expPerL: '63%',
    left_btn_list: left,
    right_btn_list: right,
    flostBtnList: [],
    left_open_dot: false,
  });
  return stack(fight, main);
}
