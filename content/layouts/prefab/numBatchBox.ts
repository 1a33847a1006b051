import { box, color, fill, image, node, plainButton, prefab, signButton, ui } from '../kit';

/** How many to make at once. */
export default prefab({ width: 344, height: 72 }, [
  signButton('_sub', 'uiRes/synthetic/minus.png', { left: 0, top: 0, width: 72, height: 72 }),
  box('', { left: 78, top: 0, width: 88, height: 72 }, [
    image('', ui.input, fill),
    node('TextInput', '_num', {
      text: '1',
      keyboard: 'numeric',
      fontSize: 28,
      bold: true,
      color: color.value,
      align: 'center',
      valign: 'middle',
      left: 4,
      right: 4,
      top: 0,
      bottom: 0,
    }),
  ]),
  signButton('_add', 'uiRes/synthetic/plus.png', { left: 172, top: 0, width: 72, height: 72 }),
  plainButton('_max', '最大', { left: 250, top: 0, width: 94, height: 72, labelStyle: { fontSize: 26 } }),
]);
