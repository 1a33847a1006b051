import {
  box,
  caption,
  color,
  fightButtons,
  fill,
  heading,
  image,
  label,
  list,
  middle,
  number,
  plainButton,
  progressBar,
  ui,
  worldView,
} from '../../kit';

/** Something to beat, how much of it is left, and the way there. */
const target = box('', { width: 702, height: 84 }, [
  image('', ui.glass, fill),
  label('', '', { name: 'passName', left: 20, top: 12, bold: true, color: color.value }),
  progressBar('', 'green', { name: 'progBar', left: 20, bottom: 14, width: 360, height: 16 }),
  number('', '', { name: 'progL', left: 396, bottom: 10, fontSize: 22 }),
  box('', { name: 'fightingIcon', left: 286, top: 10, width: 96, height: 30, visible: false }, [
    image('', 'uiRes/teamTrial/fighting.png', { left: 0, centerY: 0, width: 28, height: 28 }),
    label('', '交战中', { left: 32, centerY: 0, fontSize: 20, color: color.gold }),
  ]),
  box('', { name: 'passDetailBtn', right: 158, centerY: 0, width: 72, height: 72, hit: 'area' }, [
    image('', 'uiRes/common2/icon_help.png', { ...middle, width: 38, height: 38 }),
  ]),
  plainButton('', '前 往', { name: 'gotoBtn', right: 8, centerY: 0, width: 144, height: 72 }),
]);

/** Somebody else at the same boss. */
const comrade = box('', { width: 190, height: 62 }, [
  image('', ui.glass, fill),
  number('', '', { name: 'nickname', left: 14, top: 8, width: 164, overflow: 'ellipsis' }),
  progressBar('', 'green', { name: 'hp', left: 14, right: 14, bottom: 10, height: 12 }),
]);

/** Over the training yard: the clock, the mark that one would get now, and what is left to do. */
export default worldView(360, 520, [
  image('scoreLvlImg', '', { left: 14, top: 14, width: 132, height: 132 }),
  heading('copyTitleL', '', { left: 160, top: 22, fontSize: 32 }),
  number('countDownL', '', { left: 160, top: 68, fontSize: 28, color: color.gold }),
  number('countDownShowL', '', { left: 160, top: 110, fontSize: 20 }),
  caption('passScoreShowL', '', { left: 24, top: 156, color: color.text }),
  plainButton('exitBtn', '退 出', { right: 24, top: 24, width: 132 }),
  image('smallMapImg', 'uiRes/teamTrial/small_map.png', { right: 24, top: 112 }, [
    ...[1, 2, 3, 4].map((i) =>
      image('', 'uiRes/teamTrial/goal.png', { name: `goal${i}`, anchorX: 0.5, anchorY: 0.5, visible: false }),
    ),
    ...[1, 2, 3, 4].map((i) =>
      image('', 'uiRes/teamTrial/mate.png', { name: `mate${i}`, anchorX: 0.5, anchorY: 0.5, visible: false }),
    ),
  ]),
  fightButtons('rightList', { right: 8, top: 300, width: 88, height: 208 }),
  list('otherPlayerShow', comrade, {
    left: 12,
    top: 372,
    width: 190,
    height: 268,
    gapY: 6,
    visible: false,
  }),
  image('curPassProgInfoBox', ui.glass, { centerX: 0, top: 216, width: 440, height: 92, visible: false }, [
    label('curPassName', '', { left: 22, top: 14, bold: true, color: color.value }),
    number('progNumL', '', { right: 22, top: 16, fontSize: 22 }),
    progressBar('curPassProgBar', 'green', { left: 22, right: 22, bottom: 16, height: 16 }),
  ]),
  box('passInfoBox', { left: 24, bottom: 32, width: 702, height: 360 }, [
    list('passProgList', target, { ...fill, gapY: 8 }),
  ]),
]);
