import { caption, image, input, label, page, panel, primaryButton } from '../../kit';

/** The slip to fill in, and the store room that its parcel comes from. */
export default page([
  panel('', { left: 24, right: 24, top: 108, height: 224 }, [
    label('', '阿满：写清楚，我好找箱子。', { left: 32, top: 32 }),
    input('input_code', '请输入激活码', { left: 32, right: 220, top: 86, height: 80 }),
    primaryButton('btn_commit', '兑 换', { right: 32, top: 86, width: 172, height: 80 }),
    caption('', '每个激活码只能用一次', { left: 32, bottom: 20 }),
  ]),
  image('', 'uiRes/activa/store.jpg', { left: 24, top: 350 }),
]);
