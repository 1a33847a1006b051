import {
  bossList,
  bossPage,
  bossStage,
  caption,
  color,
  hbox,
  image,
  label,
  page,
  plainButton,
  progressBar,
  rulesButton,
  ui,
} from '../../kit';

/** Bosses that everybody may fight for. The chosen one stands in its place, with what it drops. */
export default page([
  image('', ui.panel, { left: 24, right: 24, top: 108, height: 80 }, [
    hbox('', { left: 24, top: 12, height: 32, gap: 0 }, [
      label('', '疲劳值：', { centerY: 0 }),
      label('plVal', '', { centerY: 0, fontSize: 26, bold: true, color: color.value }),
    ]),
    progressBar('pl_bar', 'amber', { left: 190, top: 22, width: 150 }),
    caption('', '每天5:00重置权限次数', { left: 24, bottom: 10, fontSize: 21 }),
    plainButton('btn_vip', 'VIP功能', {
      right: 166,
      centerY: 0,
      width: 150,
      height: 72,
      labelStyle: { fontSize: 24 },
    }),
    rulesButton('rule_tips', { right: 6, centerY: 0 }),
  ]),
  bossPage('page1', '一级序列', 0),
  bossPage('page2', '二级序列', 1),
  bossPage('page3', '三级序列', 2),
  bossList('bossList', { left: 24, top: 284, width: 702, bottom: 132 }),
  image('', ui.panelShade, { left: 24, right: 24, bottom: 118, touchable: false }),
  bossStage('uiRes/bossCopy/apron.jpg'),
]);
