import {
  box,
  caption,
  color,
  fill,
  grid,
  heading,
  image,
  label,
  modelBox,
  number,
  panel,
  primaryButton,
  rulesButton,
  stagePage,
} from '../../kit';

const award = box('', { width: 92, height: 92 }, [
  image('', '', { name: '_quality', ...fill }),
  image('', '', { name: '_icon', left: 2, top: 2, width: 88, height: 88 }),
  number('', '', { name: '_num', right: 8, bottom: 5 }),
]);

/** The cave that comes next: who waits in it, and what he guards. */
export default stagePage('uiRes/treasures/cave.jpg', [
  box('UImask', { ...fill, visible: false }),
  modelBox(
    'monster_model_show',
    'monster_texture',
    { centerX: 0, bottom: 480, width: 460, height: 640, hit: 'area' },
    { size: 760, y: 86 },
  ),
  image('', 'uiRes/treasures/cave_sign.png', { centerX: 0, bottom: 1076, touchable: false }, [
    label('level_name', '', {
      centerX: 0,
      top: 50,
      fontSize: 36,
      bold: true,
      color: color.bone,
      stroke: 5,
      strokeColor: '#2a1a0d',
    }),
  ]),
  rulesButton('helpBtn', { right: 24, bottom: 1150 }),
  panel('', { left: 24, right: 24, bottom: 136, height: 312 }, [
    heading('monster_name', '', { left: 32, top: 22, fontSize: 32 }),
    label('monster_says', '', { right: 32, top: 28, color: color.gold }),
    grid('list', award, {
      left: 32,
      top: 82,
      width: 638,
      height: 92,
      repeatY: 1,
      gapX: 17,
      scroll: 'horizontal',
    }),
    caption('advice', '', { left: 32, bottom: 38, leading: 8, fontSize: 22 }),
    primaryButton('btn_challage', '挑 战', { right: 28, bottom: 26, width: 330, height: 92 }),
  ]),
]);
