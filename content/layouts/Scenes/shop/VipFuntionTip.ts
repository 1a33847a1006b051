import {
  box,
  caption,
  color,
  comboBox,
  cover,
  heading,
  image,
  label,
  onOffBox,
  popup,
  richText,
  ui,
  vbox,
  view,
} from '../../kit';

const centred = { centerY: 0 } as const;

/** What regulars may set: one box, or both one below the other; the window is 195 higher than they are. */
export default view([
  cover('UImask'),
  popup('contentBg', { centerY: null, top: 386, width: 702, height: 639, close: 'closeBtn' }, [
    image('', 'uiRes/shop/vip_emblem.png', { centerX: 0, top: -138, touchable: false }),
    label('lab_grade', '', { centerX: 0, top: -84, width: 120, align: 'center', font: 'vip_grade' }),
    heading('', '老主顾的便利', { centerX: 0, top: 86, fontSize: 30 }),
    image('black_bg', ui.pill, { left: 24, top: 134, width: 654, height: 484 }),
    vbox('box_v', { left: 36, top: 154, width: 630, gap: 24 }, [
      box('box_times', { width: 630, height: 156 }, [
        image('', 'uiRes/shop/several_fights.png', { left: 0, top: 4 }),
        heading('', '多倍挑战', { left: 136, top: 8 }),
        caption('title2', '', { left: 262, top: 14, visible: false }),
        onOffBox('times_switch', { name: 'saveSettingBox', right: 4, top: -10 }),
        richText('html1', '', { left: 136, top: 62, width: 490 }),
        richText('html2', '', { left: 136, top: 100, width: 490 }),
      ]),
      box('box_inspire', { width: 630, height: 264 }, [
        image('', 'uiRes/shop/courage.png', { left: 0, top: 4 }),
        heading('', '自动鼓舞', { left: 136, top: 8 }),
        onOffBox('inspire_switch', { name: 'saveSettingBox', right: 4, top: -10 }),
        label('txt_prop', '', { left: 136, top: 78, fontSize: 26 }),
        comboBox('ECombox', { right: 4, top: 58, width: 176, rows: 4, isUpward: true }),
        caption('', '每次花费', { left: 136, top: 150, fontSize: 24 }),
        {
          ...label('inspireCost', '', { left: 296, top: 147, fontSize: 28, bold: true, color: color.gain }),
          children: [
            image('', 'uiRes/common2/icon_diamond.png', {
              name: 'costIcon',
              x: -50,
              y: -4,
              width: 42,
              height: 42,
            }),
          ],
        },
        box('isAutoCostBox', { left: 136, top: 190, width: 490, height: 72, hit: 'area' }, [
          box('autoBg', { left: 0, ...centred, width: 56, height: 72 }, [
            image('', 'uiRes/common2/ty_check_list.png', {
              left: 4,
              ...centred,
              width: 40,
              height: 40,
              grid: '4,4,7,4',
            }),
            image('autoTrigger', 'uiRes/gene/img_select_01.png', { left: 6, ...centred, visible: false }),
          ]),
          label('autoLabel', '金币不够时，用钻石补上', { left: 62, ...centred }),
        ]),
      ]),
    ]),
    image('line_one', ui.divider, { left: 48, right: 48, top: 322, height: 2 }),
  ]),
]);
