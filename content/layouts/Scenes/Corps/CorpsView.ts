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
  number,
  prefab,
  primaryButton,
  rulesButton,
  stagePage,
  ui,
  wordTag,
} from '../../kit';

const centred = { centerY: 0 } as const;

const award = box('', { width: 60, height: 60 }, [
  image('', '', { name: 'frame', ...fill }),
  image('', '', { name: 'icon', left: 2, top: 2, width: 56, height: 56 }),
  number('', '', { name: 'num', right: 4, bottom: 1 }),
]);

/** How far a squad has to come, and what that brings. */
const tier = prefab({ width: 702, height: 108 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', 'uiRes/corps/tier_head.png', { centerX: 0, top: 3 }),
  image('', '', { name: 'icon', left: 20, ...centred, width: 88, height: 88 }),
  heading('', '', { name: 'rank', x: 301, y: 4, fontSize: 24, color: color.gold }),
  label('', '', { name: 'name', x: 306, y: 4, fontSize: 24, color: color.value, visible: false }),
  grid('', award, { name: 'list', centerX: 0, top: 42, width: 325, height: 60, repeatY: 1, gapX: 6 }),
  wordTag('你在这里', { name: 'mine', right: 16, top: 54 }),
]);

const day = box('', { width: 226, height: 64 }, [
  image('', 'uiRes/common2/ty_btn_paging2.png', { name: 'bg', ...fill, grid: '14,14,14,14' }),
  label('', '', { name: 'title', centerX: 0, ...centred, fontSize: 26, bold: true }),
]);

/** Every squad climbs to the same beacon; it is counted three times who is how far. */
export default stagePage('uiRes/corps/hill.jpg', [
  image('', ui.glass, { left: 24, bottom: 1124, width: 272, height: 104, touchable: false }, [
    caption('', '主线进度', { left: 20, top: 14 }),
    heading('my_rank', '', { left: 20, bottom: 16, fontSize: 30, color: color.gold }),
  ]),
  rulesButton('helpBtn', { right: 24, bottom: 1150 }),
  grid('tab', day, { left: 24, bottom: 820, width: 702, height: 64, repeatX: 3, repeatY: 1, gapX: 12 }),
  list('list', tier, { left: 24, bottom: 236, width: 702, height: 572, gapY: 8 }),
  box('', { left: 24, right: 24, bottom: 138, height: 84 }, [
    label('account', '', { left: 8, top: 8, fontSize: 26, color: color.value }),
    caption('time', '', { left: 8, bottom: 8, fontSize: 22 }),
    primaryButton('btn_go', '继续推进', { right: 0, top: 0, width: 290, height: 84 }),
  ]),
]);
