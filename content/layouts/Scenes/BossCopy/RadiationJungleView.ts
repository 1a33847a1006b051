import {
  bossList,
  bossPage,
  bossStage,
  box,
  caption,
  color,
  entryPass,
  fill,
  hbox,
  heading,
  image,
  label,
  middle,
  number,
  page,
  primaryButton,
  redDot,
  ui,
} from '../../kit';

/** A boss of the jungle: its life, or when it comes back, how many are there, and what a fight with it costs. */
const row = box('', { width: 702, height: 116 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.heroFrame, { left: 12, centerY: 0, width: 92, height: 92 }),
  image('', '', { name: 'bossIcon', left: 15, centerY: 0, width: 86, height: 86 }),
  box('', { name: 'if_dead', left: 15, centerY: 0, width: 86, height: 86, visible: false }, [
    image('', ui.glass, fill),
    number('', '下班了', { ...middle, fontSize: 22 }),
  ]),
  heading('', '', { name: 'name', left: 122, top: 18 }),
  caption('', '', { name: 'bossLevel', left: 226, top: 25, fontSize: 20 }),
  image('', ui.lifeGround, { name: 'hpGround', left: 121, top: 68, width: 113, height: 24 }),
  image('', ui.foeLife, { name: 'hpPro', left: 123, top: 70, width: 109, height: 20 }),
  number('', '', { name: 'hpProVal', left: 123, top: 68, width: 109, align: 'center', fontSize: 21 }),
  number('', '', {
    name: 'count_down',
    left: 123,
    top: 67,
    width: 109,
    align: 'center',
    color: '#ff6a5c',
    visible: false,
  }),
  caption('', '抢夺队伍：', { left: 254, bottom: 22 }),
  label('', '', { name: 'bossPerson', left: 358, bottom: 21, fontSize: 22, color: color.value }),
  image('', 'uiRes/skill/radiation.png', { right: 138, top: 16, width: 34, height: 34 }),
  caption('', '', { name: 'rad_add', right: 20, top: 22, color: color.gold }),
  box('', { name: 'log', right: 0, bottom: 0, width: 170, height: 72, hit: 'area' }, [
    caption('', '归属记录', { right: 38, bottom: 21, color: color.text }),
    image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 14, bottom: 22, width: 14, height: 22 }),
  ]),
]);

/** Bosses that stand in what grew around a piece of the Ring. Who stays too long has to leave. */
export default page([
  image('', ui.panel, { left: 24, right: 24, top: 108, height: 80 }, [
    image('', 'uiRes/skill/radiation.png', { left: 20, centerY: 0, width: 52, height: 52 }),
    hbox('', { left: 88, top: 12, height: 32, gap: 0 }, [
      label('', '今日还可进入：', { centerY: 0 }),
      label('chanllenge', '', { centerY: 0, fontSize: 26, bold: true }),
    ]),
    caption('', '辐射值满100后离开丛林，每天5:00重置', { left: 88, bottom: 10, fontSize: 21 }),
  ]),
  bossPage('page1', '苗圃', 0),
  bossPage('page2', '浅水区', 1),
  bossPage('page3', '观景台', 2),
  bossList('bossList', { left: 24, top: 284, width: 702, bottom: 132 }, row),
  image('', ui.panelShade, { left: 24, right: 24, bottom: 118, touchable: false }),
  bossStage('uiRes/bossCopy/garden.jpg', {
    foot: [
      entryPass(),
      box('', { left: 89, right: 0, bottom: 16, height: 80, hit: 'through' }, [
        primaryButton('startBtn', '进 入', { x: 297, width: 290, height: 80 }, [
          redDot('', { name: 'dot', right: -6, top: -6 }),
        ]),
      ]),
    ],
  }),
]);
