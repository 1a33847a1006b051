import {
  caption,
  color,
  fill,
  grid,
  hbox,
  heading,
  image,
  label,
  node,
  number,
  page,
  panel,
  prefab,
  progressBar,
  ui,
} from '../../kit';

/** Dims what is over. */
const veil = node('Shape', '', {
  name: 'roto',
  color: color.ink,
  alpha: 0.55,
  left: 3,
  right: 3,
  top: 3,
  bottom: 3,
  visible: false,
});

const day = prefab({ width: 122, height: 146 }, [
  image('', ui.row, { name: 'bg1', ...fill }),
  image('', ui.selectedRow, { name: 'bg2', ...fill, visible: false }),
  image('', '', { name: 'iconBg', centerX: 0, top: 10, width: 92, height: 92 }),
  image('', '', { name: 'icon', centerX: 0, top: 12, width: 88, height: 88 }),
  number('', '', { name: 'iconNum', right: 20, top: 74 }),
  veil,
  image('', '', { name: 'has', centerX: 0, top: 22, visible: false }),
  caption('', '', { name: 'cumulativeDay', centerX: 0, bottom: 9 }),
  image('', ui.badge, { name: 'vip', right: 0, top: 0, width: 78, height: 26, visible: false }),
  label('', '', {
    name: 'vipB',
    right: 0,
    top: 3,
    width: 78,
    align: 'center',
    fontSize: 21,
    color: color.value,
  }),
]);

const total = prefab({ width: 118, height: 150 }, [
  image('', 'uiRes/dailytask/qd_lab_icon_black(1).png', { name: 'bg', grid: '14,14,14,14', ...fill }),
  image('', '', { name: 'icon', centerX: 0, top: 18, width: 72, height: 72 }),
  number('', '', { name: 'iconNum', right: 12, top: 78 }),
  veil,
  image('', 'uiRes/common2/ty_lab_completed_green.png', {
    name: 'owner',
    centerX: 0,
    top: 26,
    visible: false,
  }),
  caption('', '', { name: 'cumulativeDay', centerX: 0, bottom: 10 }),
]);

/** The days of a cycle: what each gives, and what several together do. */
export default page([
  panel('main_box', { left: 24, right: 24, top: 108, height: 286, hit: 'area' }, [
    hbox('', { left: 32, top: 24, height: 36, gap: 4 }, [
      caption('', '当前签到次数：', { centerY: 0, fontSize: 24 }),
      heading('curSignNum', '', { centerY: 0 }),
      caption('', '次', { centerY: 0, fontSize: 24 }),
    ]),
    hbox('', { right: 32, top: 24, height: 36, gap: 4 }, [
      caption('', '剩余补签次数：', { centerY: 0, fontSize: 24 }),
      heading('delaySignNum', '', { centerY: 0 }),
    ]),
    progressBar('pro_sign', 'amber', { left: 32, right: 32, top: 74 }),
    grid('list_progress', total, { left: 32, right: 32, top: 110, gapX: 12, repeatX: 5, repeatY: 1 }),
  ]),
  grid('list_signIn', day, {
    left: 26,
    top: 414,
    width: 698,
    bottom: 184,
    gapX: 22,
    gapY: 12,
    repeatX: 5,
    scroll: 'vertical',
  }),
  caption('', '每日凌晨5点刷新签到次数', { centerX: 0, bottom: 148 }),
]);
