import { firstStage } from '#src/Const/firstStage';
import { listOf } from './startValues';

/** Everything the game server knows about a player, as plain data. */
export interface PlayerRecord {
  /** Unique over all servers. */
  readonly role_id: number;
  readonly account_id: number;
  readonly server_id: number;
  nickname: string;
  /** Seconds since 1970. */
  last_login: number;
  last_seen: number;
  vip_grade: number;
  vip_exp: number;
  /** Total fight power. */
  fighting: number;
  /** Amounts by kind of currency: 1 diamonds, 2 gold, 3 honour, 4 guild contribution. */
  assets: Record<string, number>;
  /** Experience that no hero has taken yet. */
  exper_pool: number;
  /** In team order. */
  heroes: HeroRecord[];
  /** Newest stage that the player may challenge. */
  customs_id: number;
  /** It is won too, and was the last one of its chapter; the next chapter has not begun yet. */
  chapter_won: boolean;
  bag: GoodsRecord[];
  warehouse: GoodsRecord[];
}

export interface HeroRecord {
  /** Unique. */
  readonly id: number;
  /** Class. */
  readonly hero_id: number;
  hero_name: string;
  grade: number;
}

/** A stack of items or a piece of gear, as messages carry it. */
export interface GoodsRecord {
  /** Unique, also among what heroes wear. */
  readonly id: number;
  /** Row of the item table. */
  readonly base_id: number;
  num: number;
  /** When it expires, in seconds since 1970; 0 is never. */
  valid_time: number;
  /** Fight power of a piece of gear alone. */
  score: number;
  /** What refining has added, and the top attributes that the piece came with. */
  refine_attr: GearAttribute[];
  high_arr: GearAttribute[];
  /** Some hero has worn it: putting it on again is no deed. */
  wasWorn: boolean;
}

interface GearAttribute {
  readonly attr_id: number;
  attr_val: number;
}

/** What a stack is unless told otherwise. */
export const startingGoods: GoodsRecord = {
  id: 0,
  base_id: 0,
  num: 1,
  valid_time: 0,
  score: 0,
  refine_attr: [],
  high_arr: [],
  wasWorn: false,
};

/** What everybody starts with, beside the parts of features. */
export const startingPlayer: PlayerRecord = {
  role_id: 0,
  account_id: 0,
  server_id: 0,
  nickname: '',
  last_login: 0,
  last_seen: 0,
  vip_grade: 0,
  vip_exp: 0,
  fighting: 0,
  assets: { 1: 0, 2: 0, 3: 0, 4: 0 },
  exper_pool: 0,
  heroes: listOf({ id: 0, hero_id: 0, hero_name: '', grade: 1 }),
  customs_id: firstStage,
  chapter_won: false,
  bag: listOf(startingGoods),
  warehouse: listOf(startingGoods),
};
