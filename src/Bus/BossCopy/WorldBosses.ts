import { ECopy } from '#src/Const/ECopy';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_instanceBossWorld } from '#tables';
import type { BossEntry } from '../BossCommon/contest/BossContest';

/** A world boss as the list tells of it. */
export interface WorldBossEntry extends BossEntry {
  /** 1 while the player wants to hear that it is back. */
  focus_falg: number;
}

/** The world bosses, series by series, and how those of the open one are. */
export class WorldBosses {
  readonly onBossInfoUpdate = new Signal<ReadonlyMap<number, BossEntry>>('onBossInfoUpdate');
  readonly wbInfoListMap = new Map<number, WorldBossEntry>();
  /** Bosses that the player has owned today. */
  wbPlVal = 0;
  /** The open series, from 0. */
  wbPageIndex = 0;
  /** The chosen boss of the page. */
  wbSelectedIndex = 0;

  /** The series of all bosses, as their pages stand. */
  get worldSort(): number[] {
    return [...new Set(this.rows.map(({ sort }) => sort))];
  }

  /** The bosses of each page. */
  get wbData(): readonly (readonly IT_instanceBossWorld[])[] {
    return this.worldSort.map((series) => this.rows.filter(({ sort }) => sort === series));
  }

  get wbMaxPlVal(): number {
    return m.st.getCopyTiredLimit(ECopy.WorldBoss) ?? 2;
  }

  get isPLfull(): boolean {
    return this.wbPlVal >= this.wbMaxPlVal;
  }

  /** Where the bosses of the open series stand. */
  get safeMap(): number | undefined {
    return this.wbData[this.wbPageIndex]?.[0]?.map_safety_id;
  }

  /** Asks how the bosses of the open series are. */
  async getWbInfo(): Promise<Answer<unknown>> {
    const page = this.wbPageIndex;
    const answer = await ask(10120001, { ser_num: page + 1 });
    // an answer about another page would fill this one
    if (!answer.ok || page !== this.wbPageIndex) return answer;
    const { fatigue_value, boss_msg_list } = answer.data;
    this.wbPlVal = fatigue_value;
    this.wbInfoListMap.clear();
    for (const entry of boss_msg_list) this.wbInfoListMap.set(entry.id, entry);
    this.onBossInfoUpdate.dispatch(this.wbInfoListMap);
    return answer;
  }

  /** Follows a boss, or no longer. */
  async focusOn(copy: number): Promise<Answer<unknown>> {
    const answer = await ask(10120002, { ser_num: this.wbPageIndex + 1, id: copy });
    const entry = this.wbInfoListMap.get(copy);
    if (answer.ok && entry) entry.focus_falg = answer.data.focus_falg;
    return answer;
  }

  /** The place of a boss on its page. */
  getCopyInd(page: number, copy: number): number | undefined {
    const place = this.wbData[page]?.findIndex(({ id }) => id === copy) ?? -1;
    return place < 0 ? undefined : place;
  }

  /** The last boss before the first one that is still too strong; nothing when all can be fought. */
  findFirstOpenInd(page: number): number | undefined {
    const closed = this.wbData[page]?.findIndex((row) => this.isClosed(row)) ?? -1;
    return closed > 0 ? closed - 1 : undefined;
  }

  isCD(copy: number): boolean {
    return (this.wbInfoListMap.get(copy)?.cool_time ?? 0) > 0;
  }

  /** True for a boss that can't be fought now. */
  isCanEnter(row: IT_instanceBossWorld | undefined): boolean {
    return row !== undefined && (this.isCD(row.id) || this.isClosed(row));
  }

  private isClosed({ lvl_limit: [heroes = 0, level = 0] }: IT_instanceBossWorld): boolean {
    return !m.YMain.isLimit(level, heroes);
  }

  private get rows(): IT_instanceBossWorld[] {
    return [...m.st.getBossWorldData().values()];
  }
}
