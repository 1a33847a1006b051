import { box, emptyNote, fill, grid, groupTitle, heading, image, popupView, prefab, ui } from '../../kit';

const skill = prefab({ width: 92, height: 92 }, [
  image('', ui.itemFrames[0], fill),
  image('', '', { name: 'skin', left: 6, right: 6, top: 6, bottom: 6 }),
]);

/** An enemy and what he can do; code fits the window to his skills. */
export default popupView({ title: '敌方信息', width: 620, height: 480 }, [
  box('box_detail', { left: 36, top: 98, width: 548, height: 116 }, [
    image('', ui.heroFrame, { width: 116, height: 116 }),
    image('', '', { name: 'skin', left: 4, top: 4, width: 108, height: 108 }),
    heading('', '', { name: 'roleName', left: 138, centerY: 0 }),
  ]),
  groupTitle('技能', { left: 36, right: 36, top: 240 }),
  grid('list_gene', skill, { left: 36, top: 292, repeatX: 5, gapX: 22, gapY: 16 }),
  emptyNote('detail_none', '只会普通攻击', { centerY: null, top: 282 }),
]);
