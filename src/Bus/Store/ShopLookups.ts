import type { IT_marketGift, IT_marketItemgene, IT_mysterystoregoods, IT_timeLimlitedGift } from '#tables';
import type { ConfigTables, Id } from './ConfigTables';

/** Main-screen button that stands in for a gift without a row. */
const defaultGiftButton = 406;

/** Shops, recharge, VIP, gifts, guild and mail. */
export function shopLookups(tables: ConfigTables) {
  const shops = {
    getMarketData: tables.byId('cfg_market'),
    getMarketGiftData: tables.byId('cfg_marketGift'),
    getAllMarketGiftData: tables.all('cfg_marketGift'),
    getMakertGenensData: tables.byId('cfg_marketItemgene'),
    getAllPropShopData: tables.all('cfg_marketItemgene'),
    getMallItem: tables.byId('cfg_mysterystore'),
    getAllMall: tables.all('cfg_mysterystore'),
    getMallGoodsItem: tables.byId('cfg_mysterystoregoods'),

    getAllRechargeData: tables.all('cfg_recharge'),
    getRechargeData: tables.byId('cfg_recharge'),
    getAllVipLVData: tables.all('cfg_viplv'),
    getVipLVData: tables.byId('cfg_viplv'),
    getVipPrivilege: tables.byId('cfg_vipprivilege'),
    getAllVipPrivilege: tables.all('cfg_vipprivilege'),
    /** The supply cards. */
    getAllYueKa: tables.all('cfg_armamentsupply'),
    getTimeLimlitedGift: tables.byId('cfg_timeLimlitedGift'),

    getGuildLvInfo: tables.byId('cfg_sect'),
    getGuildTechnology: tables.byId('cfg_sectTechnology'),
    getGuildTechnologyAttr: tables.byId('cfg_sectTechnologyAtt'),
    getGuildShop: tables.byId('cfg_sectShop'),
    getGuildShopItemById: tables.byId('cfg_sectShopItem'),
    getGuildBox: tables.all('cfg_sectBox'),
    getGuildBoxAward: tables.byId('cfg_sectBoxAward'),
    getGuildMission: tables.byId('cfg_sectRewardMission'),
    getGuildReward: tables.byId('cfg_sectReward'),
    getGuildBoss: tables.byId('cfg_instanceBossSect'),
    getEmailData: tables.byId('cfg_mail'),

    /** Goods by the type of their shop: below 3 items and genes, 3 gift packs, 4 mystery shops. */
    getShopTableByType(
      type: number,
      id?: Id,
    ): IT_marketItemgene | IT_marketGift | IT_mysterystoregoods | undefined {
      if (type < 3) return shops.getMakertGenensData(id);
      if (type === 3) return shops.getMarketGiftData(id);
      return type === 4 ? shops.getMallGoodsItem(id) : undefined;
    },

    getAllMallIds(): number[] {
      return [...shops.getAllMall().keys()].map(Number);
    },

    /** Main-screen button that opens a gift. */
    getTimeLimlitedGiftMid(gift?: IT_timeLimlitedGift | null): number {
      return gift ? gift.mid : defaultGiftButton;
    },

    getTimeLimlitedGiftMidById(id?: Id): number {
      return shops.getTimeLimlitedGiftMid(shops.getTimeLimlitedGift(id));
    },
  };
  return shops;
}
