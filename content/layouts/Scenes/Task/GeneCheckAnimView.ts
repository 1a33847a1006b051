import {
  box,
  caption,
  color,
  cover,
  fill,
  image,
  label,
  middle,
  modelBox,
  number,
  popup,
  primaryButton,
  title,
  ui,
  view,
} from '../../kit';

/** Half of the steel door before the scanner. */
const door = (ref: string, y: number) =>
  image(ref, ui.panel, { left: -10, right: -10, y, height: 680, hit: 'area' });

const ring = (ref: string, size: number) =>
  image(ref, 'uiRes/guide/ring_big.png', {
    anchorX: 0.5,
    anchorY: 0.5,
    x: 300,
    y: 700,
    width: size,
    height: size,
    alpha: 0.5,
  });

/** The first hero's genes are tested: a pad for his finger, the scan, and the result. */
export default view([
  cover('UImask', { alpha: 0.92 }),
  box('main_pop', fill, [
    box('_main_box', { centerX: 0, top: 0, width: 600, height: 1334 }, [
      ring('ring0', 560),
      ring('ring1', 440),
      ring('ring2', 320),
      modelBox(
        'hero_show_box',
        'hero_texture',
        { x: 0, y: 350, width: 600, height: 720 },
        { size: 1250, enableCtrlModel: false },
      ),
      box('Ue_gene_wave', { x: 120, y: 1180, width: 1, height: 1 }),
      box('Ue_gene_dna', { x: 540, y: 760, width: 1, height: 1 }),
      box('Ue_gene_scanning', { x: 300, y: 720, width: 1, height: 1 }),
      number('gene_num', '0', { right: 40, top: 240, fontSize: 72, color: color.energy }),
      caption('', '基因匹配度', { right: 40, top: 200 }),
    ]),
  ]),
  box('fingerprint', fill, [
    door('mask_box1', 0),
    door('mask_box2', 667),
    box('win_finger', { ...middle, width: 320, height: 320 }, [
      image('', ui.panel, fill),
      image('', 'uiRes/rolegenecheck/finger.png', middle),
    ]),
    box('Ue_Finger', { ...middle, width: 20, height: 20 }),
    box('startTest', { centerX: 0, centerY: 30, width: 420, height: 420, hit: 'area' }, [
      label('', '点击开始基因检测', { centerX: 0, bottom: 0, fontSize: 30 }),
    ]),
  ]),
  box('pop', { ...fill, hit: 'area' }, [
    popup('pop_win', { width: 560, height: 620, title: '检测结果', close: 'btn_close' }, [
      image('head_icon', '', { centerX: 0, top: 110, width: 120, height: 120 }),
      title('role_name', '', { centerX: 0, top: 250 }),
      label('', 'S级', { centerX: 0, top: 310, fontSize: 96, color: color.gold }),
      caption('', '机器没坏，查过了。', { centerX: 0, top: 440 }),
      primaryButton('confirm', '确 认', { centerX: 0, bottom: 40, width: 260, height: 84 }),
    ]),
  ]),
]);
