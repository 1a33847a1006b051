import {
  box,
  color,
  fightButtons,
  grid,
  hurtRanking,
  image,
  label,
  middle,
  number,
  plainButton,
  rewardCell,
  ui,
  worldView,
} from '../../kit';

/** Over the fight for a boss whom everybody may hit: who leads, and what it brings. */
export default worldView(400, 300, [
  plainButton('btn_exit', '退 出', { right: 24, top: 24, width: 132 }),
  image('inspire', ui.glass, { left: 292, top: 322, width: 290, height: 50, visible: false }, [
    image('', 'uiRes/guild/icon_hearten.png', { left: 8, centerY: 0, width: 42, height: 42 }),
    number('', '', { name: '_txt', left: 58, centerY: 0, fontSize: 22, color: color.gain }),
  ]),
  hurtRanking('box_rank', { left: 12, top: 322 }),
  fightButtons('right_light', { right: 8, top: 350, width: 88, height: 416 }),
  image('', ui.glass, { left: 24, bottom: 40, width: 440, height: 112 }, [
    grid('list_award', rewardCell(92), {
      left: 12,
      top: 10,
      width: 308,
      height: 92,
      repeatY: 1,
      gapX: 12,
      scroll: 'horizontal',
    }),
    box('box_award', { right: 0, top: 0, bottom: 0, width: 112, hit: 'area' }, [
      label('', '奖励\n总览', { ...middle, fontSize: 22, leading: 6, color: color.energy }),
    ]),
  ]),
]);
