import { box, heading, image, node, page, placed, plainButton, redDot, ui } from '../../kit';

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

/** The suits of one hero, the general and the elite one. */
export default page([
  box('main_box', { left: 0, right: 0, top: 0, bottom: 0, hit: 'through' }, [
    kind('btn_equip', '普通套装', 'dot1', { left: 24 }),
    kind('btn_add', '精英套装', 'dot2', { right: 24 }),
    placed('general_view', 'Scenes/equipbuild/SuitPartSubView.scene', { left: 24, top: 204 }),
    placed('elite_view', 'Scenes/equipbuild/SuitPartSubView.scene', { left: 24, top: 204, visible: false }),
    image('', ui.pill, { centerX: 0, top: 210, width: 300, height: 52 }, [
      heading('job_name', '职业名称', { centerX: 0, centerY: 0 }),
    ]),
  ]),
  plainButton('rule_tips', '套装规则', { left: 24, top: 964, width: 190, height: 80 }),
]);
