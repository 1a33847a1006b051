import { ArenaSeasonViewLayout } from '#layouts/Scenes/Arena/ArenaSeasonView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { LiveView } from '../../Common/pages/LiveView';
import { type Person, personRecord } from '../../Common/people/Person';
import { look, personMenu } from '../../Common/people/personMenu';
import { badgeOf, datesOf, groundOf, hideIconEff, medalOf, showIconEff, showNotice } from '../ArenaConst';
import { ArenaLookUpAwardUIView } from './ArenaLookUpAwardUIView';

const { atlas } = ResConfig.engineUIRes;
/** Ground of the player's own place. */
const ownGround = 'uiRes/common2/ui_row_selected.png';

type Place = vorlane_pt.Pt_rank_item;

/** The list of a season, and above it the player's own place. A tap on a name tells what can be done with a player. */
export abstract class SeasonView extends LiveView<ArenaSeasonViewLayout> {
  static readonly layout = ArenaSeasonViewLayout;
  static readonly ress = [atlas.arena, atlas.headicon];
  override layerType = LayerType.UseCommonTabViewLayer;
  /** What stands before the dates. */
  protected abstract readonly caption: string;
  /** Title of the rules. */
  protected abstract readonly rules: number;
  private places: readonly Place[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_rule, btn_getReward, rank_list } = this.ui;
    btn_rule.on('click', () => showNotice(this.rules), this);
    btn_getReward.on('click', () => void m.uiMgr.showUI(ArenaLookUpAwardUIView), this);
    rank_list.renderHandler = (cell, index) => {
      showIconEff(this.places[index]?.role_rank ?? 0, cell.getChildByName('badge'));
    };
    rank_list.pointerHandler = ({ kind }, index) => {
      const place = this.places[index];
      if (kind === 'click' && place) this.onSelect(place);
    };
  }

  override onLanguage(): void {
    this.ui.txt_season.text = this.caption;
    this.ui.btn_rule.label = m.st.getLanguage(this.rules);
  }

  override afterHide(): void {
    for (const cell of this.ui.rank_list.cells) hideIconEff(cell.getChildByName('badge'));
    super.afterHide();
  }

  /** Nothing before the places are known. Begin and end are seconds since 1970; 0 for a season that never was. */
  protected showPlaces(places: readonly Place[] | undefined, begin: number, end: number): void {
    const { ui } = this;
    ui.nullTip.visible = places?.length === 0;
    ui.box_myRank.visible = places !== undefined;
    if (!places) return;
    this.places = places;
    ui.rateDate.text = datesOf(begin, end) || m.st.getLanguage(Language.ARENA_SEASON_NUN);
    ui.rank_list.fill(places.map((place) => recordOf(place, groundOf(place.role_rank_id))));
    const own = recordOf(ownPlace(), ownGround);
    const none = m.st.getLanguage(Language.ARENA_SEASON_NUN);
    const nowhere = { medal: '', place: none, badge: '', line: { level: none } };
    ui.box_myRank.fill([places.length > 0 ? own : { ...own, ...nowhere }]);
  }

  private onSelect(place: Place): void {
    personMenu(place.role_id, [look(personOf(place)), 'talk', 'befriend', 'spar', 'block']);
  }
}

const personOf = ({ role_id, nickname, hero_id, role_rank_score }: Place): Person => ({
  role_id,
  name: nickname,
  hero_id,
  notes: [`竞技积分：${role_rank_score}`],
});

function recordOf(place: Place, bg: string) {
  const { role_rank_id, role_rank, role_rank_score } = place;
  const medal = medalOf(role_rank_id);
  return {
    ...personRecord(personOf(place)),
    line: { level: `${role_rank_score}分` },
    bg,
    medal,
    place: medal ? '' : String(role_rank_id),
    badge: badgeOf(role_rank),
  };
}

function ownPlace(): Place {
  const { YMain, arena_m } = m;
  const { rank = 1, rank_num = 0, rank_score = 0 } = arena_m.arenaItem.challengeDatas.arena_data ?? {};
  return {
    role_id: YMain.plyId ?? 0,
    nickname: YMain.nickName,
    hero_id: YMain.headiconId,
    role_rank_id: rank_num,
    role_rank: rank,
    role_rank_score: rank_score,
  };
}
