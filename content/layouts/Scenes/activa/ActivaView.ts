import { caption, heading, image, input, page, panel, primaryButton } from '../../kit';

/** A code, and what it is good for. */
export default page([
  panel('', { left: 24, right: 24, top: 300, height: 440 }, [
    image('', 'uiRes/activa/parcel.png', { centerX: 0, top: 40 }),
    heading('', '阿满：写清楚，我好找箱子。', { centerX: 0, top: 190 }),
    input('input_code', '请输入激活码', { left: 60, right: 60, top: 244, height: 76 }),
    primaryButton('btn_commit', '兑 换', { centerX: 0, bottom: 28, width: 280, height: 80 }),
  ]),
  caption('', '每个激活码只能用一次', { centerX: 0, top: 760 }),
]);
