import type { IT_marketGift, IT_marketItemgene, IT_mysterystoregoods, IT_timeLimlitedGift } from '#tables';
import type { Id } from './ConfigTables';
import { InstanceLookups } from './InstanceLookups';

/** Main-screen button that stands in for a gift without a row. */
const defaultGiftButton = 406;

/** Shops, recharge, VIP, gifts, guild and mail. */
export class ShopLookups extends InstanceLookups {
  readonly getMarketData = this.byId('cfg_market');
  readonly getMarketGiftData = this.byId('cfg_marketGift');
  readonly getAllMarketGiftData = this.all('cfg_marketGift');
  readonly getMakertGenensData = this.byId('cfg_marketItemgene');
  readonly getAllPropShopData = this.all('cfg_marketItemgene');
  readonly getMallItem = this.byId('cfg_mysterystore');
  readonly getAllMall = this.all('cfg_mysterystore');
  readonly getMallGoodsItem = this.byId('cfg_mysterystoregoods');

  readonly getAllRechargeData = this.all('cfg_recharge');
  readonly getRechargeData = this.byId('cfg_recharge');
  readonly getAllVipLVData = this.all('cfg_viplv');
  readonly getVipLVData = this.byId('cfg_viplv');
  readonly getVipPrivilege = this.byId('cfg_vipprivilege');
  readonly getAllVipPrivilege = this.all('cfg_vipprivilege');
  /** The supply cards. */
  readonly getAllYueKa = this.all('cfg_armamentsupply');
  readonly getTimeLimlitedGift = this.byId('cfg_timeLimlitedGift');

  readonly getGuildLvInfo = this.byId('cfg_sect');
  readonly getGuildTechnology = this.byId('cfg_sectTechnology');
  readonly getGuildTechnologyAttr = this.byId('cfg_sectTechnologyAtt');
  readonly getGuildShop = this.byId('cfg_sectShop');
  readonly getGuildShopItemById = this.byId('cfg_sectShopItem');
  readonly getGuildBox = this.all('cfg_sectBox');
  readonly getGuildBoxAward = this.byId('cfg_sectBoxAward');
  readonly getGuildMission = this.byId('cfg_sectRewardMission');
  readonly getGuildReward = this.byId('cfg_sectReward');
  readonly getGuildBoss = this.byId('cfg_instanceBossSect');
  readonly getEmailData = this.byId('cfg_mail');

  /** Goods by the type of their shop: below 3 items and genes, 3 gift packs, 4 mystery shops. */
  getShopTableByType(
    type: number,
    id?: Id,
  ): IT_marketItemgene | IT_marketGift | IT_mysterystoregoods | undefined {
    if (type < 3) return this.getMakertGenensData(id);
    if (type === 3) return this.getMarketGiftData(id);
    return type === 4 ? this.getMallGoodsItem(id) : undefined;
  }

  getAllMallIds(): number[] {
    return [...this.getAllMall().keys()].map(Number);
  }

  /** Main-screen button that opens a gift. */
  getTimeLimlitedGiftMid(gift?: IT_timeLimlitedGift | null): number {
    return gift ? gift.mid : defaultGiftButton;
  }

  getTimeLimlitedGiftMidById(id?: Id): number {
    return this.getTimeLimlitedGiftMid(this.getTimeLimlitedGift(id));
  }
}
