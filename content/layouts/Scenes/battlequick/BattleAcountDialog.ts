import {
  box,
  cover,
  fightLine,
  groupTitle,
  incomeTiles,
  payButton,
  popWindow,
  spoilsGrid,
  timesLeft,
  view,
} from '../../kit';

/** What a quick battle has brought, and the way into the next one. */
export default view([
  cover('UImask'),
  popWindow('popView', { width: 654, height: 960, title: '结 算', close: 'box_close' }, [
    fightLine(['挂机地图：', 'mapName'], ['战斗时长：', 'battleTime'], { left: 32, right: 32, top: 98 }),
    incomeTiles(['经验:', 'expNum'], ['金币：', 'coinNum'], { left: 32, top: 148, width: 590 }),
    groupTitle('物品掉落', { left: 32, right: 32, top: 268 }),
    spoilsGrid('list_outline', { left: 32, top: 322, height: 270 }),
    box('box_title', { left: 32, right: 32, top: 616, height: 34 }, [
      groupTitle('熔炼获得', { left: 0, right: 0 }),
    ]),
    spoilsGrid('list_smelt', { left: 32, top: 668, height: 150 }),
    timesLeft('remianNum', 'uiRes/main-view/play_quick.png', { left: 32, bottom: 36 }),
    payButton('btn_ok', 'btnprice', '加速', { right: 32, bottom: 36, width: 320, height: 84 }),
  ]),
]);
