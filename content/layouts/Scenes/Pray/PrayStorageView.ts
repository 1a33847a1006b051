import { caption, goodsPage, pageDots, primaryButton, redDot } from '../../kit';

/** What the wishing machine has given, until the player takes it. */
export default goodsPage('仓库容量：', [
  pageDots('page_radio', 1, { centerX: 0, bottom: 152 }),
  caption('', '活动结束后以邮件寄出', { left: 46, bottom: 58 }),
  primaryButton('getAllBtn', '全部取出', { right: 46, bottom: 32, width: 240, height: 80 }, [
    redDot('getRedDot'),
  ]),
]);
