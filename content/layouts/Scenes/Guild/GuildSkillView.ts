import {
  box,
  caption,
  chosenFrame,
  color,
  fill,
  gainRow,
  grid,
  hbox,
  heading,
  image,
  label,
  middle,
  number,
  pictureHead,
  plainButton,
  popupView,
  primaryButton,
  progressBar,
  redDot,
  rulesButton,
  ui,
} from '../../kit';

/** A subject of research; locked until the centre is large enough for it. */
const slot = box('', { width: 148, height: 160 }, [
  image('', ui.emptyCell, { left: 10, right: 10, top: 12, height: 128 }),
  chosenFrame('', { name: 'selectImg', left: 6, right: 6, top: 8, bottom: 16 }),
  image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', centerX: 0, top: 46, visible: false }),
  image('', '', { name: 'icon', centerX: 0, top: 28, width: 80, height: 80 }),
  image('', ui.emptyCell, { name: 'lv_bg', left: 30, right: 30, top: 122, height: 34 }, [
    label('', '', { name: 'lv', ...middle, fontSize: 20, bold: true, color: color.gold }),
  ]),
  redDot('', { name: 'dot', right: 0, top: 2 }),
]);

/** The research centre: its subjects for one hero, and what the next level of one adds. */
export default popupView({ title: '研发中心', width: 734, height: 1076, centerY: -18 }, [
  pictureHead('uiRes/guild/at_research.jpg', { left: 16, right: 16, top: 92, height: 200 }, [
    rulesButton('rule_tips', { right: 14, top: 14 }),
    number('build_lv', '', { left: 20, bottom: 16, fontSize: 28, color: color.gold }),
    plainButton('btn_build', '扩建', { right: 14, bottom: 14, width: 150, height: 72 }, [
      redDot('build_dot'),
    ]),
  ]),
  progressBar('pipe', 'green', { left: 60, right: 60, top: 368, height: 18 }),
  grid('list_skill', slot, {
    left: 40,
    top: 306,
    width: 654,
    height: 160,
    repeatY: 1,
    gapX: 20,
    scroll: 'horizontal',
  }),
  image('', ui.panel, { left: 16, right: 16, top: 486, height: 370 }, [
    image('', ui.emptyCell, { left: 24, top: 24, width: 104, height: 104 }),
    image('skill_icon', '', { left: 36, top: 36, width: 80, height: 80 }),
    heading('skill_name', '', { left: 148, top: 34 }),
    caption('skill_note', '', { left: 148, top: 82 }),
    grid('gains', gainRow(636), { left: 32, top: 150, width: 636, repeatX: 1, gapY: 6 }),
    box('cost_box', { ...fill, hit: 'through' }, [
      image('', 'uiRes/main-view/icon_sys_zongmengongxian.png', {
        left: 28,
        bottom: 66,
        width: 40,
        height: 40,
      }),
      hbox('', { left: 78, bottom: 70, height: 32, gap: 0 }, [
        label('contribute_now', '', { centerY: 0, color: color.value }),
        label('contribute_cost', '', { centerY: 0, color: color.value }),
      ]),
      image('', 'uiRes/common2/coin.png', { left: 26, bottom: 18, width: 44, height: 44 }),
      label('gold_cost', '', { left: 76, bottom: 26, color: color.value }),
    ]),
    label('lock_note', '', { left: 32, bottom: 50, color: color.caption, visible: false }),
    primaryButton('btn_up', '升 级', { right: 24, bottom: 22, width: 290, height: 84 }),
  ]),
  box('role_parent', { left: 16, top: 880, width: 702, height: 124 }),
  caption('', '每名角色各学各的', { centerX: 0, bottom: 24 }),
]);
