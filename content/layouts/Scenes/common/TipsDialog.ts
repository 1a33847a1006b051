import { box, color, middle, node, plainButton, popupView, primaryButton, title } from '../../kit';

/** Name of a button that moves with it. */
const name = (ref: string, text: string, textColor: string) =>
  title(ref, text, { ...middle, fontSize: 30, color: textColor });

export default popupView({ title: '提示', width: 610, height: 360 }, [
  box('bbcodeParent', { left: 40, right: 40, top: 100, bottom: 146 }, [
    box(
      'bbcodeBox',
      {
        centerX: 0,
        scripts: [
          {
            path: 'Bus/Common/BBCodeComp',
            props: { fontSize: 26, align: 'center', valign: 'middle', leading: 12, width: 530 },
          },
        ],
      },
      [node('RichText', 'html', {})],
    ),
  ]),
  plainButton('btn_cancel', '', { anchorX: 0.5, x: 152, bottom: 40 }, [name('cancelL', '取 消', color.text)]),
  primaryButton('btn_confirm', '', { anchorX: 0.5, x: 457, bottom: 40 }, [
    name('sureL', '确 认', color.onAmber),
  ]),
]);
