import type { Id } from './ConfigTables';
import { DropLookups } from './DropLookups';

/** Ladders that equipment climbs: the master's, by top attributes worn, and that of the melting furnace. */
export class LadderLookups extends DropLookups {
  readonly getSuperMasterItem = this.byId('cfg_itemequiphigh');
  readonly GetMeltingData = this.byId('cfg_melting');
  readonly getMeltItem = this.GetMeltingData;
  private readonly masterSteps = this.all('cfg_itemequiphigh');
  private readonly meltingLevels = this.all('cfg_melting');

  /** The master's level at a number of top attributes. */
  getSuperMasterRank(count?: Id): number | undefined {
    return count === 0 ? 0 : this.getSuperMasterItem(count)?.lvl;
  }

  /** Top attributes that the next level needs; -1 when there is none. */
  getSuperMasterNextNum(count: number, nextLevel: number): number {
    const { size } = this.masterSteps();
    for (let i = count + 1; i < size; i++) {
      const step = this.getSuperMasterItem(i);
      if (step?.lvl === nextLevel) return step.count;
    }
    return -1;
  }

  /** Top attributes that the current level needed. */
  getSuperMasterCurNum(count: number): number | undefined {
    const level = this.getSuperMasterRank(count);
    if (!level) return undefined;
    for (let i = count; i >= 0; i--) {
      const step = this.getSuperMasterItem(i);
      if (!step) return count;
      if (step.lvl !== level) return this.getSuperMasterItem(i + 1)?.count;
    }
    return undefined;
  }

  /** How many levels of the furnace the experience pays for, from the current one on. */
  getAddRank(level: number, experience: number): number {
    const { size } = this.meltingLevels();
    let left = experience;
    let levels = 0;
    for (let i = level; i < size; i++) {
      const row = this.GetMeltingData(i);
      if (!row) continue;
      left -= row.melting;
      if (left < 0) return levels;
      levels++;
      if (left === 0) return levels;
    }
    return levels;
  }
}
