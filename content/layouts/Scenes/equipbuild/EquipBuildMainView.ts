import { box, fill, heading, image, middle, node, page, placed, redDot, rulesButton, ui } from '../../kit';

/** One of the two kinds of suit; the view gives the chosen one its picture. */
const kind = (ref: string, text: string, dot: string, side: object) =>
  node(
    'Button',
    ref,
    {
      skin: 'uiRes/equipbuild/kind.png',
      grid: '14,14,14,14',
      width: 343,
      height: 76,
      top: 112,
      label: text,
      labelStyle: { fontSize: 28, bold: true },
      ...side,
    },
    [redDot(dot, { right: 2, top: -4 })],
  );

const suit = (ref: string, visible = true) =>
  placed(ref, 'Scenes/equipbuild/SuitPartSubView.scene', { left: 0, top: 0, visible });

/** The suits of one hero, the general and the elite one. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    kind('btn_equip', '普通套装', 'dot1', { left: 24 }),
    kind('btn_add', '精英套装', 'dot2', { right: 24 }),
    box('', { left: 24, right: 24, top: 196, bottom: 272, hit: 'through' }, [
      box('', { left: 0, right: 0, centerY: 0, height: 850, hit: 'through' }, [
        suit('general_view'),
        suit('elite_view', false),
        image('', ui.pill, { centerX: 0, top: 6, width: 300, height: 52 }, [heading('job_name', '', middle)]),
        rulesButton('rule_tips', { right: 0, top: 0 }, '套装规则'),
      ]),
    ]),
    box('role_box', { left: 24, right: 24, bottom: 136, height: 124, hit: 'through' }),
  ]),
]);
