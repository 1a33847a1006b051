import {
  box,
  caption,
  closeHint,
  cover,
  emptyNote,
  fill,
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
  image('', ui.itemFrames[0], fill),
  image('', '', { name: 'skin', left: 6, right: 6, top: 6, bottom: 6 }),
]);

const side = (ref: string, text: string, left: number) => [
  groupTitle(text, { left, width: 300, top: 186 }),
  list(ref, fighter, { left, top: 236, width: 300, height: 560, gapY: 12 }),
];

/** What the lists tell of; the view marks the chosen one by its picture. */
const choice = (ref: string, text: string, left: number) =>
  plainButton(ref, text, {
    skin: 'uiRes/common2/ty_btn_paging2.png',
    grid: '14,14,14,14',
    states: 1,
    left,
    top: 96,
    width: 200,
  });

/** Who did how much in the fight that has just ended. */
export default view([
  cover('UImask'),
  popup('main_box', { width: 700, height: 850, title: '伤害统计' }, [
    choice('btn_hurt', '输出', 32),
    choice('btn_baer', '承伤', 250),
    choice('btn_healing', '治疗', 468),
    ...side('list_self', '我方', 32),
    ...side('list_emeny', '敌方', 368),
    closeHint(),
  ]),
  box('box_detail', { ...fill, visible: false }, [
    cover(''),
    popup('detail_bg', { width: 560, height: 420, close: 'btn_closeDetail' }, [
      box('detail_who', { left: 32, top: 40, width: 430, height: 100 }, [
        image('', ui.heroFrame, { width: 100, height: 100 }),
        image('', '', { name: 'skin', left: 4, top: 4, width: 92, height: 92 }),
        heading('', '', { name: 'roleName', left: 120, centerY: 0 }),
      ]),
      grid('list_gene', skill, { left: 32, top: 180, repeatX: 4, gapX: 40, gapY: 20 }),
      emptyNote('detail_none', '只会普通攻击', { centerY: null, top: 210 }),
    ]),
  ]),
]);
