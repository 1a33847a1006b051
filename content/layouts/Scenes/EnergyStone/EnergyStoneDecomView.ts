import {
  box,
  caption,
  check,
  color,
  fill,
  grid,
  hbox,
  image,
  label,
  plainButton,
  popupView,
  primaryButton,
  stoneCell,
  ui,
} from '../../kit';

const tick = image('', 'uiRes/common1/tick.png', { name: 'img_select', right: -4, top: -6, visible: false });

/** Qualities up to which new stones are broken down; the highest stands above. */
const qualities = ['橙色及以下', '紫色及以下', '蓝色及以下', '白色'];
const row = 64;

/** Stones that can be broken down, what those with a tick give, and which new ones never come into the bag. */
export default popupView({ title: '能量石分解', width: 690, height: 1060 }, [
  caption('', '已选择：', { left: 42, top: 106, fontSize: 24 }),
  label('select_num', '', { left: 138, top: 106, bold: true }),
  hbox('shards', { right: 42, top: 98, height: 44, gap: 8 }, [
    caption('', '分解获得', { centerY: 0, fontSize: 24 }),
    image('shard_icon', '', { centerY: 0, width: 44, height: 44 }),
    label('shard_num', '', { centerY: 0, bold: true, color: color.gain }),
  ]),
  grid('list', stoneCell([tick]), {
    left: 42,
    top: 160,
    width: 606,
    height: 640,
    repeatX: 5,
    gapX: 30,
    gapY: 10,
    scroll: 'vertical',
  }),
  check('check_auto', '新的能量石自动分解', { left: 46, bottom: 168 }),
  plainButton('btn_sign', '', { right: 42, bottom: 150, width: 240 }, [
    label('select_sign', '', { left: 24, centerY: 0 }),
    image('', ui.unfold, { anchorX: 0.5, anchorY: 0.5, x: 210, y: 36, scaleY: -1 }),
  ]),
  plainButton('btn_cannel', '取 消', { left: 46, bottom: 36, height: 84 }),
  primaryButton('btn_decom', '分 解', { right: 42, bottom: 36, width: 290, height: 84 }),
  box('vbox_parent', { ...fill, hit: 'area', visible: false }, [
    image('', ui.tip, { right: 42, bottom: 226, width: 240, height: row * qualities.length + 24 }, [
      ...qualities.map((text, i) =>
        box(`box${i + 1}`, { left: 12, right: 12, top: 12 + row * i, height: row, hit: 'area' }, [
          label('', text, { name: 'sign', left: 16, centerY: 0 }),
        ]),
      ),
    ]),
  ]),
]);
