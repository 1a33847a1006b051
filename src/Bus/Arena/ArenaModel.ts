import type { vorlane_pt } from '#messages';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_arenamatching } from '#tables';
import { Entries } from '../Common/prices/Entries';

/** Whom the player fights, the leader first among his heroes. */
type Opponent = Pick<vorlane_pt.Sc_10450004, 'role_name' | 'play_num' | 'win_num' | 'role_hero_data'>;

const nobody: Opponent = { role_name: '', play_num: 0, win_num: 0, role_hero_data: [] };

/** What a ranked fight has come to. */
type Settlement = Omit<vorlane_pt.Sc_10450006, 'res'>;

const nothing: Settlement = {
  is_win: 0,
  total_score: 0,
  level_score: 0,
  config_id: 0,
  rank_id: 0,
  add_score: 0,
  change_rank: 0,
};

/**
 * What the server tells of the arena, and what can be asked of it. Each request comes back with its answer: whoever asks
 * tells the player of a refusal.
 */
export class ArenaModel {
  /** Entries, season, and where the player stands. */
  readonly info = new Held(10450001, { id: 0 });
  readonly entries = new Entries(ECopy.Arena, this.info, () => ask(10450011, { id: 0 }));
  readonly season = new Held(10450008, { id: 1 });
  readonly lastSeason = new Held(10450009, { id: 1 });

  /** From the moment at which an opponent is found until the fight is settled or left. */
  isBattleing = false;
  /** Reports of the ranked fight and of the spar. They go when the battle screen does. */
  battleCommand: vorlane_pt.Pt_war_command | undefined;
  battleFriendCommand: vorlane_pt.Pt_war_command | undefined;
  private opponent = nobody;
  private settlement = nothing;
  private stopListening: (() => void) | undefined;

  /** Everything that is known, as the arena's screens read it. */
  get arenaItem() {
    const { race_data, arena_data } = this.info.value ?? {};
    return {
      /** Tier */
      id: arena_data?.rank || 1,
      challengeDatas: { ...this.entries.counts, race_data, arena_data },
      enemyDatas: this.opponent,
      rewardDatas: this.settlement,
      seasonData: this.season.value?.rank_data ?? [],
      seasonLastData: this.lastSeason.value?.rank_data ?? [],
      seasonLastData_End_Time: this.lastSeason.value?.end_time ?? 0,
    };
  }

  /** Begin and end of the season, in seconds since 1970; 0 before the first answer. */
  get openDate(): number {
    return this.info.value?.race_data?.race_date_begin ?? 0;
  }
  get closeDate(): number {
    return this.info.value?.race_data?.race_date_end ?? 0;
  }

  /** The tier of a score. */
  getCurCfgByScore(score: number): IT_arenamatching | undefined {
    const rows = [...m.st.table.cfg_arenamatching.rows.values()];
    return rows.find(({ ranking: [from, to] }) => from <= score && score <= to) ?? rows[0];
  }

  /** Whether there is an entry left. */
  displayRedDot(): boolean {
    return (this.info.known()?.challenge_num ?? 0) > 0;
  }

  /** Whether yesterday's honour waits. */
  displayRedDotGetAward(): boolean {
    const { rank_award_flag = true, yesterday_award = 0 } = this.info.known()?.arena_data ?? {};
    return !rank_award_flag && yesterday_award > 0;
  }

  /** Uses several entries for one fight. */
  get isDoubleChallange(): boolean {
    return this.entries.several > 1;
  }

  send_ChallengeNum(): Promise<Answer<unknown>> {
    return this.info.load();
  }

  /** Offers one more entry; true when it was bought. */
  popupBuyDialog(): Promise<boolean> {
    return this.entries.offer();
  }

  /** Looks for an opponent; `onFound` follows when there is one, unless the search has ended before. */
  async send_StartMatch(onFound: (opponent: Opponent) => void): Promise<Answer<unknown>> {
    this.receive_EnemyData(onFound);
    const answer = await ask(10450002, { multi_flag: this.isDoubleChallange });
    if (!answer.ok) this.leaveFight();
    return answer;
  }

  /** Stops looking. */
  async send_CancelMatch(): Promise<Answer<unknown>> {
    this.stopListening?.();
    const answer = await ask(10450003, { id: 1 });
    if (answer.ok) refuse(m.st.getLanguage(Language.ARENA_OVER_TIME));
    return answer;
  }

  /** Has the fight against the opponent who was found reported. The server has settled it by then. */
  async send_Battle_Normal(): Promise<Answer<unknown>> {
    // from now on it counts: nobody pays for a fight that he hasn't seen
    const answer = await askTwice(10450005, { id: 1 });
    if (answer.ok) this.battleCommand = answer.data.war_command ?? undefined;
    return answer;
  }

  /** Learns what the fight has come to. */
  async send_Battle_Reward(): Promise<Answer<unknown>> {
    const answer = await ask(10450006, { id: 1 });
    if (answer.ok) {
      this.settlement = answer.data;
      this.isBattleing = false;
      // the home page shows it when the player is back
      void this.info.load();
    }
    return answer;
  }

  /** Fights somebody for practice, whoever he is and wherever. */
  async reqSpar(friend_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10450014, { friend_id });
    if (answer.ok) {
      const { war_command, is_win } = answer.data;
      this.battleFriendCommand = war_command ?? undefined;
      this.settlement = { ...nothing, is_win };
      this.opponent = answer.data;
    }
    return answer;
  }

  send_Exit(): Promise<Answer<unknown>> {
    return ask(10450012, { id: 1 });
  }

  /** Forgets the fight and the search, whatever has become of them: the next one begins anew. */
  leaveFight(): void {
    this.stopListening?.();
    this.isBattleing = false;
    this.clearBatterCommand();
    this.clearBatterFriendCommand();
  }

  clearBatterCommand(): void {
    this.battleCommand = undefined;
  }

  clearBatterFriendCommand(): void {
    this.battleFriendCommand = undefined;
  }

  /** Claims yesterday's honour. */
  async send_Get_Yesterday_Award(): Promise<Answer<unknown>> {
    const answer = await ask(10450007, { id: 1 });
    const { arena_data } = this.info.value ?? {};
    if (answer.ok && arena_data) {
      Object.assign(arena_data, { rank_award_flag: true, yesterday_award: 0 });
      this.info.set();
    }
    return answer;
  }

  private receive_EnemyData(onFound: (opponent: Opponent) => void): void {
    this.stopListening?.();
    const stop = hear(10450004, (push) => {
      stop();
      this.isBattleing = true;
      this.opponent = push;
      onFound(push);
    });
    this.stopListening = stop;
  }
}
