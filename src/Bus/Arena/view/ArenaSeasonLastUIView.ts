import { Language } from '#src/Const/Language';
import { SeasonView } from './SeasonView';

const week = 7 * 86_400;

/** How the last season has ended. */
export class ArenaSeasonLastUIView extends SeasonView {
  static readonly _name = 'ArenaSeasonLastUIView';
  protected override readonly caption = '上赛季时间：';
  protected override readonly rules = Language.ARENA_LISTNOTICE_4;
  protected override readonly follows = [m.arena_m.info.changed, m.arena_m.lastSeason.changed];

  protected override load() {
    return [m.arena_m.info.load(), m.arena_m.lastSeason.load()];
  }

  protected override draw(): void {
    const { lastSeason, arenaItem } = m.arena_m;
    const { seasonLastData, seasonLastData_End_Time: end } = arenaItem;
    this.showPlaces(lastSeason.value && seasonLastData, end && end - week, end);
  }
}
