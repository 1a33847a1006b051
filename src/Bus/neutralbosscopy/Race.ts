import type { vorlane_pt } from '#messages';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { byHurt } from '../BossCommon/UI/BossRaceView';

/** A fight for the most damage, as the server tells it each second. */
export class Race {
  readonly changed = new Signal('changed');
  /** Whole life of the boss, and what is left of it. */
  initHp = 0;
  curHp = 0;
  /** In the server's order. */
  ranking: readonly vorlane_pt.Pt_DpsSortInfo[] = [];
  /** Inspires that the player has bought for the boss's present life. */
  inspires = 0;
  /** Entries that he has used for it: each inspire costs as often. */
  several = 1;
  /** Who is there, by their ids. */
  readonly players = new Map<number, vorlane_pt.Pt_DpsRoleInfo>();
  /** What the boss has left to the player; it has fallen then. */
  spoils: vorlane_pt.Sc_10180009 | undefined;

  constructor(readonly copy: number) {}

  /** The player's place, from 1 on; none for somebody who hasn't hurt the boss. */
  get myRank(): number | undefined {
    return byHurt(this.ranking).findIndex(({ play_id }) => play_id === m.YMain.plyId) + 1 || undefined;
  }

  get myHurt(): number {
    return this.ranking.find(({ play_id }) => play_id === m.YMain.plyId)?.hurt ?? 0;
  }

  follow({ boss_info, hurt_sort }: Pick<vorlane_pt.Sc_10180008, 'boss_info' | 'hurt_sort'>): void {
    this.initHp = boss_info?.init_hp ?? 0;
    this.curHp = boss_info?.now_hp ?? 0;
    this.ranking = hurt_sort;
    this.changed.dispatch();
  }
}
