import { cover, label, plainButton, popup, primaryButton, view } from '../../kit';

/** Asks once more. */
export default view([
  cover('black'),
  popup('', { title: '提示', titleRef: 'v_title', width: 620, height: 380, close: 'close_btn' }, [
    label('desc', '', {
      centerX: 0,
      top: 112,
      width: 520,
      height: 120,
      align: 'center',
      valign: 'middle',
      wordWrap: true,
      fontSize: 26,
      leading: 10,
    }),
    plainButton('cancel_btn', '取 消', { left: 40, bottom: 36, width: 240, height: 84 }),
    primaryButton('sure_btn', '确 定', { right: 40, bottom: 36, width: 270, height: 84 }),
  ]),
]);
