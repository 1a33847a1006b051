import {
  box,
  caption,
  color,
  fill,
  grid,
  heading,
  image,
  label,
  list,
  node,
  number,
  offerRow,
  page,
  ui,
} from '../../kit';

const centred = { centerY: 0 } as const;

const award = box('', { width: 72, height: 72 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'icon', left: 3, top: 3, width: 66, height: 66 }),
  number('', '', { name: 'num', right: 5, bottom: 3, fontSize: 21 }),
]);

/** What several heroes have to reach together, and what that brings. */
const tier = offerRow({ width: 702, height: 132 }, { take: 'btn_get', taken: 'stamp' }, [
  heading('', '', { name: 'title', left: 22, top: 12, fontSize: 25 }),
  grid('', award, {
    name: 'list_item',
    left: 22,
    top: 50,
    width: 480,
    height: 72,
    repeatY: 1,
    gapX: 10,
    scroll: 'horizontal',
  }),
  label('', '', { name: 'state', right: 20, top: 10, fontSize: 20, visible: false }),
  node(
    'Button',
    '',
    {
      name: 'btn_lock',
      skin: ui.grayButton.skin,
      grid: ui.grayButton.grid,
      states: ui.grayButton.states,
      right: 20,
      bottom: 16,
      width: 156,
      height: 72,
      visible: false,
    },
    [label('', '', { name: 'label_lock', centerX: 0, ...centred, fontSize: 22, color: color.text })],
  ),
]);

/** The squad stands in line at the kitchen door, to see who has grown. */
const hero = (name: string, x: number, y: number) =>
  image('', `hero_pics/${name}.png`, { x, y, width: 322, height: 460 });

/** Rewards for growing. */
export default page([
  box('UImask', { ...fill, visible: false }),
  node('Panel', '', { left: 0, top: 92, width: 750, height: 330, scroll: 'none', touchable: false }, [
    image('', 'uiRes/LevelAward/lab_levelaward_advertisement.png'),
    hero('tanke', -50, 62),
    hero('cike', 138, 58),
    hero('nvqiangshou', 288, 42),
  ]),
  image('', ui.glass, { left: 0, right: 0, top: 422, height: 46 }, [
    caption('helpTxt', '', { left: 28, ...centred, fontSize: 20 }),
    label('countDownDate', '', { right: 28, ...centred, fontSize: 21 }),
  ]),
  list('achieveList', tier, { left: 24, top: 482, width: 702, bottom: 126, gapY: 10 }),
]);
