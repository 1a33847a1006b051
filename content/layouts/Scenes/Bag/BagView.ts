import { goodsPage, plainButton } from '../../kit';

/** Everything that the player carries or has in the warehouse. */
export default goodsPage('背包容量：', [
  plainButton('melt', '装备回收', { right: 46, bottom: 32, width: 240, height: 80 }),
]);
