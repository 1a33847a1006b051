/** Kinds of currency, as messages number them. */
export enum TopCoinType {
  diamond = 1,
  gold_coin = 2,
  honner = 3,
  guildCoin = 4,
}

/** Icon of each kind. */
export const TopCoinSkin: Readonly<Record<number, string>> = {
  [TopCoinType.diamond]: 'uiRes/common2/icon_diamond.png',
  [TopCoinType.gold_coin]: 'uiRes/common2/coin.png',
  [TopCoinType.honner]: 'uiRes/arena/icon_arena_01.png',
  [TopCoinType.guildCoin]: 'uiRes/main-view/icon_sys_zongmengongxian.png',
};

/** Names in lines of task rewards, where 3 is experience. */
export const AwardCoinName: Readonly<Record<number, string>> = { 1: '钻石', 2: '金币', 3: '经验值' };

/** What the player has of one currency; the object stays the same while its amount changes. */
export interface CurrencyItem {
  readonly type: number;
  readonly icon: string | undefined;
  num: number;
}
