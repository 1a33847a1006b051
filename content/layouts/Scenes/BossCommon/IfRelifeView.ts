import {
  box,
  caption,
  color,
  cover,
  hbox,
  heading,
  image,
  label,
  middle,
  node,
  plainButton,
  popup,
  primaryButton,
  view,
} from '../../kit';

const word = { centerY: 0, fontSize: 28, bold: true, color: color.onAmber };

/** The squad lies on the ground, and the fight goes on: wait for the medic, or pay to get up at once. */
export default view([
  cover('', { alpha: 0.45 }),
  popup('', { width: 640, height: 652 }, [
    image('', 'uiRes/bossCommon/fallen.jpg', { left: 22, top: 22 }, [
      image('', 'hero_pics/medic.png', { right: -8, bottom: -6, width: 231, height: 330 }),
      node('Label', 'count_down', {
        left: 236,
        top: 64,
        width: 170,
        align: 'center',
        fontSize: 76,
        bold: true,
        color: color.value,
        stroke: 8,
        strokeColor: color.ink,
      }),
      label('', '后送回安全区', {
        left: 236,
        top: 162,
        width: 170,
        align: 'center',
        fontSize: 22,
        stroke: 4,
        strokeColor: color.ink,
      }),
    ]),
    hbox('', { left: 40, top: 384, height: 40, gap: 8 }, [
      heading('pk_ply_name', '', { centerY: 0, fontSize: 30, color: color.gold }),
      label('', '击倒了你的小队', { centerY: 0 }),
    ]),
    caption('relife_num', '', { right: 40, top: 436, color: color.loss }),
    label('', '林雾：疼就好，说明还在。', { left: 40, top: 434, fontSize: 22, color: color.caption }),
    box('', { left: 40, right: 40, top: 490, height: 130 }, [
      plainButton('safe_relife', '安全区复活', {
        left: 0,
        top: 0,
        width: 252,
        height: 84,
        labelStyle: { fontSize: 28 },
      }),
      caption('', '免费，最后几秒才能点', { left: 0, width: 252, top: 96, align: 'center' }),
      primaryButton('situ_relife', '', { right: 0, top: 0, width: 290, height: 84 }, [
        hbox('', { ...middle, height: 48, gap: 8 }, [
          label('', '原地复活', word),
          image('coin_skin', '', { centerY: 0, width: 44, height: 44 }),
          label('coin_num', '', word),
        ]),
      ]),
      caption('', '马上回到战斗', { right: 0, width: 290, top: 96, align: 'center' }),
    ]),
  ]),
]);
