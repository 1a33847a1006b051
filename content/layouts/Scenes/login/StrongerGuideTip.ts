import {
  caption,
  emptyNote,
  fill,
  heading,
  image,
  list,
  middle,
  plainButton,
  popupView,
  prefab,
  ui,
} from '../../kit';

const way = prefab({ width: 626, height: 116 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.emptyCell, { name: 'picture', left: 14, centerY: 0, width: 88, height: 88 }, [
    image('', '', { name: 'icon', ...middle, width: 64, height: 64 }),
  ]),
  heading('', '', { name: 'title', left: 122, top: 24 }),
  caption('', '', { name: 'says', left: 122, top: 66 }),
  plainButton('', '前 往', { name: 'go', right: 16, centerY: 0, width: 140 }),
]);

/** Where the squad lacks strength and can do something about it. */
export default popupView({ title: '我要变强', width: 690, height: 660 }, [
  list('ways', way, { left: 32, width: 626, top: 104, bottom: 36, gapY: 10 }),
  emptyNote('nothing', '能做的都做了，再去打一场', { centerY: 20 }),
]);
