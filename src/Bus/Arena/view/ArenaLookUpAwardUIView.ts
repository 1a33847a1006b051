import { ArenaLookUpAwardViewLayout } from '#layouts/Scenes/Arena/ArenaLookUpAwardView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { format } from '#src/Torv/TorvCore/utils/format';
import { PopupView } from '../../Common/pages/PopupView';
import { groundOf } from '../ArenaConst';

/** What a season pays, place by place. */
export class ArenaLookUpAwardUIView extends PopupView<ArenaLookUpAwardViewLayout> {
  static readonly _name = 'ArenaLookUpAwardUIView';
  static readonly layout = ArenaLookUpAwardViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.arena];

  protected override draw(): void {
    const { st } = m;
    this.ui.rank_list.fill(
      [...st.table.cfg_arenarewards.rows.values()].map(({ id, ranking: [first, last], award }) => ({
        bg: groundOf(id),
        rank_title:
          first === last
            ? format(st.getLanguage(Language.ARENA_RANK_STYLE_1), first)
            : format(st.getLanguage(Language.ARENA_RANK_STYLE_2), first, last),
        lab_cost: String(award),
      })),
    );
  }
}
