import {
  box,
  fightHead,
  groupTitle,
  incomeTiles,
  payButton,
  popupView,
  spoilsGrid,
  timesLeft,
  vbox,
} from '../../kit';

const seal = 'uiRes/battlequick/settled.png';

/** What a quick battle has brought, and the way into the next one; code fits the window to it. */
export default popupView({ width: 654, height: 960, title: '结 算', close: 'box_close' }, [
  fightHead(seal, ['挂机地图：', 'mapName'], ['战斗时长：', 'battleTime'], { left: 28, top: 88 }),
  incomeTiles(['经验:', 'expNum'], ['金币：', 'coinNum'], { left: 32, top: 208, width: 590 }),
  vbox('found', { left: 32, top: 328, gap: 20 }, [
    groupTitle('物品掉落', { width: 590 }),
    spoilsGrid('list_outline', { height: 346 }),
    box('box_title', { width: 590, height: 34 }, [groupTitle('熔炼获得', { left: 0, right: 0 })]),
    spoilsGrid('list_smelt', { height: 166 }),
  ]),
  timesLeft('remianNum', 'uiRes/main-view/play_quick.png', { left: 32, bottom: 36 }),
  payButton('btn_ok', 'btnprice', '加速', { right: 32, bottom: 36, width: 320, height: 84 }),
]);
