import type { vorlane_pt } from '#messages';
import type { CommandFightCtrl } from './CommandFightCtrl';

/** Fights for floors and caves, whose features keep the reports themselves. */
export class FloorFights {
  constructor(private readonly reports: CommandFightCtrl) {}

  /** Sets one up; false when the tables have no map for it, or another fight came first. */
  async init(
    floor: number,
    mapId: number | undefined,
    isShowLoading: boolean,
    warHeros: readonly vorlane_pt.Pt_WarHeroAtt[],
  ): Promise<boolean> {
    if (mapId === undefined) {
      ELog.e(Number.isNaN(floor) ? '关卡id为空' : `没有这个关卡${floor}`);
      return false;
    }
    // the next floor follows on the last one without a curtain
    const isShowWait = isShowLoading;
    return this.reports.initPveFight({ mapId, warHeros, isShowLoading, isShowWait });
  }
}
