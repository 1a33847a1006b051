import {
  box,
  caption,
  color,
  fill,
  hbox,
  image,
  label,
  primaryButton,
  richText,
  rulesButton,
  stagePage,
  ui,
} from '../../kit';

const centred = { centerY: 0 } as const;

/** The trader's carpet: sixteen suitcases, one of which is the player's. */
export default stagePage('uiRes/appraise/stall.jpg', [
  image('', 'hero_pics/trader.png', { right: -32, bottom: 874, width: 280, height: 400, touchable: false }),
  image('', ui.panel, { left: 24, top: 108, width: 500, height: 156 }, [
    richText('describe', '', { left: 24, top: 16, width: 456, style: { fontSize: 22, leading: 8 } }),
    hbox('', { left: 24, bottom: 16, height: 30, gap: 4 }, [
      caption('time_title', '', centred),
      label('total_time', '', { ...centred, fontSize: 22, color: color.gain }),
    ]),
    rulesButton('helpBtn', { right: 6, bottom: -6 }, ''),
  ]),
  // hangs on the lower edge like the carpet, so that a suitcase lands on it on every screen
  box('main_box', { left: 0, bottom: 0, width: 750, height: 1334, hit: 'through' }),
  box('bg_box', { left: 150, bottom: 912, width: 300, height: 88, visible: false, touchable: false }, [
    image('', ui.glass, fill),
    caption('', '看仔细，挑一只', { left: 24, ...centred, fontSize: 24 }),
  ]),
  label('time', '', { left: 352, bottom: 922, width: 90, align: 'center', font: 'y_power', visible: false }),
  image('', ui.glass, { left: 24, bottom: 148, width: 250, height: 84 }, [
    label('num', '', { centerX: 0, ...centred, fontSize: 26, bold: true, color: color.gold }),
  ]),
  primaryButton('btn_start', '', { right: 24, bottom: 148, width: 340, height: 84 }, [
    label('btn_title', '', { centerX: 0, ...centred, fontSize: 32, bold: true, color: color.onAmber }),
  ]),
]);
