import type { Feature } from '#src/features';
import { ShopControl } from './ShopControl';
import { VipControl } from './VipControl';

export default {
  modules: [VipControl, ShopControl],
  beforeLogin: { 'vip.reciveVipLvChange': () => m.vip.reciveVipLvChange() },
  afterLogin: { 'shop.checkShopRedDot': () => m.shop.checkShopRedDot() },
} satisfies Feature;
