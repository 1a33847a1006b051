import type { vorlane_pt } from '#messages';
import { type CurrencyItem, TopCoinSkin, TopCoinType } from '#src/Const/coins';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** What the player has got of a currency. */
export type CurrencyGain = readonly [type: number, amount: number];

/** What the player has of each currency. */
export class Currencies {
  /** Carries the currency whose amount has changed. */
  readonly coinItemChange = new Signal<CurrencyItem>('coinItemChange');
  /** Carries how much has come of a currency. */
  readonly coinGain = new Signal<CurrencyGain>('coinGain');
  private readonly _currencyItemMap = new Map<number, CurrencyItem>();
  /** Kinds of currency in the top bar. */
  private _currencyTypes: readonly number[] = [];

  /** In the order in which they were first listed. */
  get coinItems(): CurrencyItem[] {
    return [...this._currencyItemMap.values()];
  }

  get goldCoin(): number {
    return this.getCoinById(TopCoinType.gold_coin) ?? 0;
  }

  get Diamond(): number {
    return this.getCoinById(TopCoinType.diamond) ?? 0;
  }

  get honner(): number {
    return this.getCoinById(TopCoinType.honner) ?? 0;
  }

  get coins(): readonly number[] {
    return this._currencyTypes;
  }

  setCoinsShow(types: readonly number[]): void {
    this._currencyTypes = types;
  }

  /** The amount; nothing without a type. */
  getCoinById(type: number | null | undefined): number | undefined {
    return type ? (this._currencyItemMap.get(type)?.num ?? 0) : undefined;
  }

  getCurrencyItemByType(type: number): CurrencyItem | undefined {
    return this._currencyItemMap.get(type);
  }

  /** In the order of the types; a kind that the player has not leaves its place empty. */
  getCurrencyItemByTypes(types: readonly number[]): (CurrencyItem | undefined)[] {
    return types.map((type) => this.getCurrencyItemByType(type));
  }

  /** Tells of a gain; a loss goes without words. */
  addAssets(type: number, old: number, now: number): void {
    if (now > old) this.coinGain.dispatch([type, now - old]);
  }

  listenCurrencyChange(): void {
    hear(10010005, ({ asset }) => this.changeCurrencies(asset));
  }

  /** Takes the amounts of the login over; nobody hears of them. */
  setCurrencies(assets: readonly vorlane_pt.Pt_GetAsset[]): void {
    for (const { asset_type, asset_num } of assets) this.addCurrency(asset_type, asset_num);
  }

  private changeCurrencies(assets: readonly vorlane_pt.Pt_GetAsset[]): void {
    for (const { asset_type, asset_num } of assets) {
      const item = this._currencyItemMap.get(asset_type) ?? this.addCurrency(asset_type, 0);
      if (item.num === asset_num) continue;
      this.addAssets(asset_type, item.num, asset_num);
      item.num = asset_num;
      this.coinItemChange.dispatch(item);
    }
  }

  private addCurrency(type: number, num: number): CurrencyItem {
    const item = { type, icon: TopCoinSkin[type], num };
    this._currencyItemMap.set(type, item);
    return item;
  }
}
