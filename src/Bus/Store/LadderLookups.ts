import type { ConfigTables, Id } from './ConfigTables';

/** Ladders that equipment climbs: the master's, by top attributes worn, and that of the melting furnace. */
export function ladderLookups(tables: ConfigTables) {
  const masterSteps = tables.all('cfg_itemequiphigh');
  const meltingLevels = tables.all('cfg_melting');
  const ladders = {
    getSuperMasterItem: tables.byId('cfg_itemequiphigh'),
    GetMeltingData: tables.byId('cfg_melting'),
    getMeltItem: tables.byId('cfg_melting'),

    /** The master's level at a number of top attributes. */
    getSuperMasterRank(count?: Id): number | undefined {
      return count === 0 ? 0 : ladders.getSuperMasterItem(count)?.lvl;
    },

    /** Top attributes that the next level needs; -1 when there is none. */
    getSuperMasterNextNum(count: number, nextLevel: number): number {
      const { size } = masterSteps();
      for (let i = count + 1; i < size; i++) {
        const step = ladders.getSuperMasterItem(i);
        if (step?.lvl === nextLevel) return step.count;
      }
      return -1;
    },

    /** Top attributes that the current level needed. */
    getSuperMasterCurNum(count: number): number | undefined {
      const level = ladders.getSuperMasterRank(count);
      if (!level) return undefined;
      for (let i = count; i >= 0; i--) {
        const step = ladders.getSuperMasterItem(i);
        if (!step) return count;
        if (step.lvl !== level) return ladders.getSuperMasterItem(i + 1)?.count;
      }
      return undefined;
    },

    /** How many levels of the furnace the experience pays for, from the current one on. */
    getAddRank(level: number, experience: number): number {
      const { size } = meltingLevels();
      let left = experience;
      let levels = 0;
      for (let i = level; i < size; i++) {
        const row = ladders.GetMeltingData(i);
        if (!row) continue;
        left -= row.melting;
        if (left < 0) return levels;
        levels++;
        if (left === 0) return levels;
      }
      return levels;
    },
  };
  return ladders;
}
