import type { vorlane_pt } from '#messages';
import type { CommandFightCtrl } from './CommandFightCtrl';

/** Fights of the tower, which keeps its reports itself. */
export class TowerFights {
  constructor(private readonly reports: CommandFightCtrl) {}

  /** Sets a floor up; false when the tables lack it, or another fight came first. */
  async init(
    floor: number,
    isShowLoading: boolean,
    warHeros: readonly vorlane_pt.Pt_WarHeroAtt[],
  ): Promise<boolean> {
    const row = m.st.table.cfg_instanceTower.rows.get(String(floor));
    if (!row) {
      ELog.e(Number.isNaN(floor) ? '关卡id为空' : `没有这个关卡${floor}`);
      return false;
    }
    // the next floor follows on the last one without a curtain
    const isShowWait = isShowLoading;
    return this.reports.initPveFight({ mapId: row.map_afk, warHeros, isShowLoading, isShowWait });
  }
}
