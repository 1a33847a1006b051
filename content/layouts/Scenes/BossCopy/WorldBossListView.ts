import { bossList, bossPage, bossStage, cover, popup, view } from '../../kit';

/** All bosses of a series, for somebody who already stands among them. */
export default view([
  cover('black'),
  popup('', { title: 'Boss列表', width: 738, height: 1180, close: 'close_btn' }, [
    bossPage('page1', '一级序列', 0, { left: 18, top: 96 }),
    bossPage('page2', '二级序列', 1, { left: 256, top: 96 }),
    bossPage('page3', '三级序列', 2, { left: 494, top: 96 }),
    bossList('bossList', { left: 18, top: 182, width: 702, height: 976 }),
  ]),
  bossStage('uiRes/bossCopy/apron.jpg'),
]);
