import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { tabIcons } from '../../kit/tabIcons';
import { frames } from '../../kit/things';

const machine = (txt_name: string, sign: string, level: number, isChosen: boolean, img_dot = false) => ({
  txt_name,
  txt_lv: `+${level}`,
  image_bg: !isChosen,
  image_bg2: isChosen,
  image_title: isChosen ? false : `uiRes/SoulEquip/${sign}_sign.png`,
  image_title2: isChosen ? `uiRes/SoulEquip/${sign}_sign_on.png` : false,
  img_dot,
});

const skill = (name: string, level: number) => ({
  img_bg: { grey: level === 0 },
  img_icon: { skin: `uiRes/skill/${name}.png`, grey: level === 0 },
  txt_lv: `LV.${level}`,
});

const material = (name: string, rare: number, count: number, isChosen = false) => ({
  img_bg: frames[rare],
  img_icon: `uiRes/goods/${name}.png`,
  txt_num: `x${count}`,
  img_focusBox: isChosen,
});

/** The first machine speaks its third line. */
export default async function sample(): Promise<Node> {
  const view = await inFrame('Scenes/SoulEquip/SoulEquipView.scene', '魂械', [['魂械', 'jiyin', true]], {
    list_soulEquip: [machine('回响核心', 'echo', 12, true), machine('心跳引擎', 'heartbeat', 8, false, true)],
    img_soulEquip: 'uiRes/SoulEquip/echo.png',
    txt_soulEquipName: '回响核心',
    txt_record: '「不要拥挤，不要丢下任何人。」',
    view_skillItem1: skill('static', 3),
    view_skillItem2: skill('calm', 2),
    view_skillItem3: skill('tracer', 1),
    view_skillItem4: skill('sleepless', 0),
    txt_nextSkillInfo: '+14可激活不眠LV.1',
    pro_sign: { value: 0.64 },
    txt_progressBar: '128/200',
    list_attr: [
      { txt_head: '生命', txt_current: '8640', txt_next: '9280' },
      { txt_head: '攻击', txt_current: '864', txt_next: '928' },
      { txt_head: '防御', txt_current: '864', txt_next: '928' },
    ],
    list_mat: [material('tape', 3, 36, true), material('master_tape', 5, 4)],
  });
  await tabIcons(view, 'uiRes/main-view/souls.png');
  return view;
}
