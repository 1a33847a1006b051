import { bossList, bossStage, cover, popup, view } from '../../kit';

/** All bosses of a series, for somebody who already stands among them. */
export default view([
  cover('black'),
  popup('', { title: 'Boss列表', width: 738, height: 1180, close: 'close_btn' }, [
    bossList('bossList', { left: 18, top: 96, width: 702, height: 1062 }),
  ]),
  bossStage('uiRes/bossCopy/apron.jpg'),
]);
