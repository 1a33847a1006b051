import type { IT_heroMilitaryrank } from '#tables';

/** Ways from the tasks to the military ranks, as rows of `cfg_uiview` may name them. */
export abstract class RankEntries {
  show_MtRankAdvanced(): Promise<void> {
    return m.military.showMilitaryView();
  }

  showRole_MtRankAdvanced(): Promise<void> {
    return m.military.showMilitaryView();
  }

  showRankAdvanced(): Promise<void> {
    return m.military.showMilitaryView();
  }

  getOneMtaskByRank(rank: number): IT_heroMilitaryrank | undefined {
    return m.st.getArmyRankItem(rank);
  }

  /** Whether there is such a rank; nothing for none. */
  ifHadMtRank(rank?: number): boolean | undefined {
    return rank ? m.st.getArmyRankItem(rank) !== undefined : undefined;
  }

  /** All ranks up to one; nothing for none. */
  getMoreMtaskByMaxRank(rank?: number): IT_heroMilitaryrank[] | undefined {
    if (!rank) return undefined;
    return [...m.st.getAllArmyRank().values()].filter(({ military_rank }) => military_rank <= rank);
  }

  returnMosterName(text: string): string {
    return m.military.getMosterName(text);
  }
}
