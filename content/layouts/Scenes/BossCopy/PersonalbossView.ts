import {
  bossList,
  bossStage,
  box,
  caption,
  color,
  enterButton,
  entryPass,
  fill,
  grid,
  image,
  page,
  redDot,
  rulesButton,
  soloBossRow,
  ui,
} from '../../kit';

/** A class of heroes, whose bosses the page shows. */
const heroClass = box('', { width: 132, height: 104 }, [
  image('', ui.row, fill),
  image('', ui.chosenTab, { name: 'seclect', left: 2, right: 2, top: 2, bottom: 2, visible: false }),
  image('', '', { name: 'skin', centerX: 0, top: 10, width: 56, height: 56 }),
  caption('', '', { name: 'h_name', centerX: 0, bottom: 10, color: color.text }),
  redDot('', { name: 'dot', right: 0, top: 0 }),
]);

/** Bosses that a squad meets alone. Each class has its own, and its own pass to them. */
export default page([
  grid('role_sel_list', heroClass, {
    left: 24,
    top: 112,
    width: 702,
    height: 104,
    repeatY: 1,
    gapX: 10.5,
    scroll: 'horizontal',
  }),
  bossList('bossList', { left: 24, top: 230, width: 702, bottom: 132 }, soloBossRow()),
  image('', ui.panelShade, { left: 24, right: 24, bottom: 118, touchable: false }),
  bossStage('uiRes/bossCopy/waiting_room.jpg', {
    facts: [
      ['限时', 'boss_time', color.value],
      ['战绩', 'boss_won', color.gain],
    ],
    foot: [rulesButton('rule_tips', { right: 8, top: 4 }), enterButton(), entryPass()],
  }),
]);
