import type { Node } from '#engine';
import { SocialFriendsViewLayout } from '#layouts/Scenes/Social/SocialFriendsView';
import type { vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { personRecord } from '../../Common/people/Person';
import { look, personMenu } from '../../Common/people/personMenu';
import { personOf } from '../personOf';
import { SocialPage } from './SocialPage';

/** The player's friends; whoever plays at the moment comes first. */
export class SocialFriendsView extends SocialPage<SocialFriendsViewLayout, vorlane_pt.Pt_role_info_list> {
  static readonly _name = 'SocialFriendsView';
  static readonly layout = SocialFriendsViewLayout;
  static override readonly ress = [...SocialPage.ress, 'res/atlas/uiRes/advanced.atlas'];
  protected override readonly follows = [m.social_m.model.friends.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_search } = this.ui;
    btn_search.on('click', () => void this.press(btn_search, () => m.social_m.model.reqSearchView()), this);
  }

  protected override load() {
    return m.social_m.model.requestFriendsView();
  }

  protected override get entries() {
    return m.social_m.model.friends.value?.friend_list_info.toSorted(
      (a, b) => Math.max(0, a.role_state) - Math.max(0, b.role_state) || a.role_id - b.role_id,
    );
  }

  protected override countText(count: number): string {
    return `好友数:${count}/${m.st.generalCfg(General.friends)}`;
  }

  /** The level stands within its military rank, as on the player's own heroes. */
  protected override recordOf(friend: vorlane_pt.Pt_role_info_list) {
    const record = personRecord(personOf(friend));
    const row = m.st.GetRoleRankData(friend.role_lv);
    if (!row) return record;
    const rank = { skin: m.st.getRankRes(row.rank), visible: true };
    return { ...record, line: { ...record.line, rank, level: `Lv.${row.rank_lvl}` } };
  }

  protected override choose(friend: vorlane_pt.Pt_role_info_list, target: Node): void {
    const { role_id } = friend;
    const end = (): void => void this.press(target, () => m.social_m.model.reqDelFriend(role_id));
    const acts = [look(personOf(friend)), 'talk', 'spar', { title: '删除好友', cb: end }, 'block'] as const;
    personMenu(role_id, acts);
  }
}
