import type { Node } from '#engine';
import { SocialBlackListViewLayout } from '#layouts/Scenes/Social/SocialBlackListView';
import type { vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { personRecord } from '../../Common/people/Person';
import { look, personMenu } from '../../Common/people/personMenu';
import { personOf } from '../personOf';
import { SocialPage } from './SocialPage';

/** Players of whom nothing is heard. */
export class SocialBlackListView extends SocialPage<SocialBlackListViewLayout, vorlane_pt.Pt_role_info_list> {
  static readonly _name = 'SocialBlackListView';
  static readonly layout = SocialBlackListViewLayout;
  protected override readonly follows = [m.social_m.model.blacklist.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_clear.on('click', this.clear, this);
  }

  protected override load() {
    return m.social_m.model.reqBlackList();
  }

  protected override get entries() {
    const { value } = m.social_m.model.blacklist;
    return value?.blsck_list_info.toSorted((a, b) => a.role_id - b.role_id);
  }

  protected override countText(count: number): string {
    return `黑名单:${count}/${m.st.generalCfg(General.blocked)}`;
  }

  protected override recordOf(player: vorlane_pt.Pt_role_info_list) {
    return personRecord(personOf(player));
  }

  protected override choose(player: vorlane_pt.Pt_role_info_list, target: Node): void {
    const { role_id } = player;
    const remove = (): void => void this.press(target, () => m.social_m.model.reqDelBlack(role_id));
    personMenu(role_id, [look(personOf(player)), { title: '移除', skin: 1, cb: remove }]);
  }

  private clear(): void {
    if (this.entries?.length === 0) refuse('黑名单为空');
    else void this.press(this.ui.btn_clear, () => m.social_m.model.reqAllDelBlack());
  }
}
