import {
  box,
  caption,
  closeButton,
  cover,
  emptyNote,
  grid,
  groupTitle,
  heading,
  heroCell,
  image,
  list,
  number,
  plainButton,
  popup,
  prefab,
  ui,
  view,
} from '../../kit';

/** A fighter, and his share in the best of his side. */
const fighter = prefab({ width: 300, height: 92 }, [
  heroCell('', { name: 'head', size: 84, left: 0, top: 4 }),
  caption('', '', { name: 'name', left: 96, right: 0, top: 8, fontSize: 20, overflow: 'ellipsis' }),
  image('', ui.glass, { left: 96, top: 40, width: 200, height: 14 }),
  image('', 'uiRes/common2/ui_life.png', { name: 'fg', left: 96, top: 40, width: 200, height: 14 }),
  number('', '', { name: 'value', left: 96, top: 58, fontSize: 22 }),
]);

const skill = prefab({ width: 92, height: 92 }, [
  image('', ui.itemFrames[0] ?? ui.emptyCell, { left: 0, right: 0, top: 0, bottom: 0 }),
  image('', '', { name: 'skin', left: 6, right: 6, top: 6, bottom: 6 }),
]);

const side = (ref: string, text: string, left: number) => [
  groupTitle(text, { left, width: 300, top: 186 }),
  list(ref, fighter, { left, top: 236, width: 300, height: 560, gapY: 12 }),
];

/** Who did how much in the fight that has just ended. */
export default view([
  cover('UImask'),
  popup('main_box', { width: 700, height: 850, title: '伤害统计' }, [
    plainButton('btn_hurt', '输出', { left: 32, top: 96, width: 200 }),
    plainButton('btn_baer', '承伤', { left: 250, top: 96, width: 200 }),
    plainButton('btn_healing', '治疗', { left: 468, top: 96, width: 200 }),
    ...side('list_self', '我方', 32),
    ...side('list_emeny', '敌方', 368),
  ]),
  box('box_detail', { left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
    popup('detail_bg', { width: 560, height: 420 }, [
      closeButton('btn_closeDetail', { right: 8, top: 8 }),
      image('', ui.heroFrame, { left: 32, top: 40, width: 100, height: 100 }, [
        image('', '', { name: 'skin', left: 4, right: 4, top: 4, bottom: 4 }),
      ]),
      heading('', '', { name: 'roleName', left: 152, top: 72 }),
      grid('list_gene', skill, { left: 32, top: 180, repeatX: 4, gapX: 40, gapY: 20 }),
      emptyNote('detail_none', '只会普通攻击', { centerY: null, top: 210 }),
    ]),
  ]),
]);
