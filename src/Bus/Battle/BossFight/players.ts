/** Another player who joins a fight against a boss. */
export interface EnteringPlayer {
  readonly play_id: number;
  readonly nickname: string;
  /** Picture of the worn title. */
  readonly title: string;
  /** Class of the hero who stands for the player. */
  readonly hero_id: number;
  readonly hero_grade: number;
  readonly gene_lv?: number;
}

/** How a player does in a fight whose health the server has. */
export interface PushedPlayer {
  readonly play_id: number;
  readonly nickname: string;
  readonly title: string;
  readonly role_init_hp: number;
  readonly role_now_hp: number;
  readonly hero_info_list: readonly PushedHero[];
}

export interface PushedHero {
  readonly id: number;
  readonly hero_id: number;
  /** 1 stands for the player. */
  readonly index: number;
  readonly hero_grade: number;
  readonly hero_init_hp: number;
  readonly hero_now_hp: number;
}
