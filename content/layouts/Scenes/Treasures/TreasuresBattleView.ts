import { results } from '../../../art/battle';
import {
  box,
  caption,
  color,
  cover,
  digit,
  fightClock,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  middle,
  number,
  plainButton,
  primaryButton,
  ui,
  worldView,
} from '../../kit';

const award = box('', { width: 102, height: 102 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'icon', left: 4, top: 4, width: 94, height: 94 }),
  number('', '', { name: 'num', right: 8, bottom: 5 }),
]);

const parts = { bg: { ref: 'result_bg' }, submitBtn: { ref: 'btn_confirm' } };

/** Over the fight in a cave: the count before it, its clock, and how it ended. */
export default worldView(320, 260, [
  fightClock({ centerX: 0, top: 24 }),
  plainButton('btn_exit', '退 出', { right: 24, top: 24, width: 132 }),
  box('_ready', { centerX: 0, top: 268, width: 750, height: 240, hit: 'through', visible: false }, [
    image('', results.ty_flat_win, { left: 0, top: 32 }),
    heading('', '就位', { centerX: -70, top: 90, fontSize: 56, color: color.gold }),
    image('_second', digit(5), { anchorX: 0.5, anchorY: 0.5, x: 468, y: 120, width: 68, height: 88 }),
  ]),
  cover('maskBg', { visible: false }),
  box(
    'PopWin',
    {
      ...fill,
      hit: 'through',
      visible: false,
      scripts: [{ path: 'Bus/Common/VictoryPopWinComp', props: parts }],
    },
    [
      image('result_bg', results.ty_flat_win, { name: 'bg', left: 0, top: 420 }, [
        image('', results.img_win_01, { name: '_title', ...middle }),
      ]),
      image('', ui.popup, { centerX: 0, top: 606, width: 654, height: 350, hit: 'area' }, [
        groupTitle('洞里的东西', { left: 52, right: 52, top: 34 }),
        caption('lose_note', '东西还在原处，换个站位再来', {
          left: 52,
          top: 126,
          fontSize: 24,
          visible: false,
        }),
        grid('list', award, {
          left: 52,
          top: 92,
          width: 550,
          height: 102,
          repeatY: 1,
          gapX: 10,
          scroll: 'horizontal',
        }),
        primaryButton('btn_confirm', '确 定', { centerX: 0, bottom: 40, width: 290, height: 84 }),
      ]),
    ],
  ),
]);
