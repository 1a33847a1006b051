import {
  box,
  caption,
  color,
  heading,
  image,
  label,
  middle,
  page,
  panel,
  plainButton,
  primaryButton,
  progressBar,
  redDot,
  richText,
  rulesButton,
  tierBadge,
  ui,
} from '../../kit';

/** A number over what it counts, in one of three columns. */
const figure = (ref: string, text: string, column: number) =>
  box('', { left: 24 + column * 218, top: 150, width: 218, height: 84 }, [
    heading(ref, '', { centerX: 0, top: 0, fontSize: 34 }),
    caption('', text, { centerX: 0, bottom: 0 }),
  ]);

/** One's tier floats in its light; below it stands what is missing to the next one. */
export default page([
  image('', ui.glass, { left: 24, right: 24, top: 112, height: 84 }, [
    caption('', '赛季时间：', { left: 24, centerY: 0 }),
    label('rateDate', '', { left: 128, centerY: 0, fontSize: 22 }),
    rulesButton('_notice', { right: 6, centerY: 0, width: 164 }, ''),
  ]),
  box('beamPos', { centerX: 0, bottom: 586, width: 340, height: 460 }),
  box('eddPos', { centerX: 0, bottom: 520, width: 460, height: 120 }),
  tierBadge('loading_icon', { x: 199, y: 290, scaleX: 2, scaleY: 2 }),
  panel('box_loading', { left: 24, right: 24, bottom: 240, height: 256 }, [
    caption('', '当前段位 ：', { left: 32, top: 26 }),
    richText('loading_tip', '', { left: 136, top: 16, width: 240, style: { fontSize: 32 } }),
    label('loading_progress', '', { right: 170, top: 22, color: color.value }),
    progressBar('loading_img', 'amber', { left: 32, right: 170, top: 66, height: 22 }),
    richText('txt_next', '', { left: 32, top: 98, style: { fontSize: 21, color: color.caption } }),
    tierBadge('img_next', { x: 548, y: 12, scaleX: 0.72, scaleY: 0.72 }),
    figure('rateNum', '赛季场次', 0),
    figure('rateVicNum', '赛季胜场', 1),
    figure('txt_place', '我的排名', 2),
  ]),
  image('', ui.panel, { left: 24, right: 24, bottom: 132, height: 100 }, [
    caption('', '挑战次数', { left: 32, top: 16 }),
    heading('_surplus', '', { left: 32, top: 48 }),
    plainButton('btn_add', '', { left: 156, centerY: 0, width: 76, height: 76 }, [
      image('', 'uiRes/common2/ty_icon_add.png', { ...middle, width: 44, height: 44 }),
    ]),
    plainButton('btn_vip', '', {
      left: 244,
      centerY: 0,
      width: 132,
      height: 76,
      labelStyle: { fontSize: 24 },
    }),
    primaryButton('btn_challenge', '', { right: 16, centerY: 0, width: 300, height: 80 }, [
      redDot('getRedDot'),
    ]),
  ]),
]);
