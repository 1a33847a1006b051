import {
  box,
  caption,
  color,
  emptyNote,
  fill,
  grid,
  heading,
  image,
  label,
  list,
  offerRow,
  page,
  panel,
  progressBar,
  redDot,
  rewardCell,
  ui,
} from '../../kit';

const category = box('', { width: 168, height: 104 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.selectedRow, { name: 'seclect', ...fill, visible: false }),
  image('', '', { name: 'icon', centerX: 0, top: 10, width: 48, height: 48 }),
  label('', '', { name: 'name', centerX: 0, bottom: 10, fontSize: 22 }),
  redDot('', { name: 'hasRedDot', right: 0, top: 0 }),
]);

/** A goal: what it gives, and how far the player is with it. */
const goal = offerRow({ width: 654, height: 196 }, { take: 'btn_get', go: 'btn_go' }, [
  heading('', '', { name: 'title', left: 24, top: 20, fontSize: 26 }),
  grid('', rewardCell(84), {
    name: 'list_item',
    left: 24,
    top: 62,
    width: 420,
    height: 84,
    repeatX: 4,
    repeatY: 1,
    gapX: 12,
  }),
  progressBar('', 'amber', { name: 'loading_img', left: 24, bottom: 22, width: 430 }),
  label('', '', { name: 'loading_progress', right: 200, bottom: 42, fontSize: 22, color: color.value }),
]);

/** Goals that go on for months, by category. */
export default page([
  image('', ui.panel, { left: 24, right: 24, top: 112, height: 96 }, [
    image('', 'uiRes/main-view/achievements.png', { left: 24, centerY: 0, width: 60, height: 60 }),
    heading('', '你做过的，本子上都有。', { left: 104, top: 16, fontSize: 26 }),
    caption('', '小周记着，阿满照单发', { left: 104, top: 54 }),
  ]),
  grid('selectList', category, { left: 24, top: 224, repeatX: 4, gapX: 10 }),
  panel('', { left: 24, right: 24, top: 344, bottom: 136 }, [
    list('achieveList', goal, { left: 24, top: 24, width: 654, bottom: 24, gapY: 14 }),
    emptyNote('nothing', '这一页已经写满了'),
  ]),
]);
