/** Keys of some views, the `_name` of each; kept for callers outside. */
export const ViewName = {
  GIFT_SHOP_VIEW: 'GiftShopView',
  PROP_SHOP_VIEW: 'PropShopView',
  GENE_SHOP_VIEW: 'GeneShopView',
  VIP_SHOP_VIEW: 'VipUIView',
  RIDE_MAIN_VIEW: 'RideMainView',
  RIDE_MASTER_VIEW: 'RideMasterTabView',
  RIDE_REFIT_VIEW: 'RideRefitTabView',
  EQUIP_BUILD_MAIN_VIEW: 'EquipBuildMainView',
} as const;
