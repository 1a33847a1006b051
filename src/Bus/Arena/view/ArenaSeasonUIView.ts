import { Language } from '#src/Const/Language';
import { SeasonView } from './SeasonView';

/** The list of this season. */
export class ArenaSeasonUIView extends SeasonView {
  static readonly _name = 'ArenaSeasonUIView';
  protected override readonly caption = '赛季时间：';
  protected override readonly rules = Language.ARENA_LISTNOTICE_3;
  protected override readonly follows = [m.arena_m.info.changed, m.arena_m.season.changed];

  protected override load() {
    return [m.arena_m.info.load(), m.arena_m.season.load()];
  }

  protected override draw(): void {
    const { season, arenaItem, openDate, closeDate } = m.arena_m;
    this.showPlaces(season.value && arenaItem.seasonData, openDate, closeDate);
  }
}
