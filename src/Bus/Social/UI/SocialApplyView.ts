import type { Node } from '#engine';
import { SocialApplyViewLayout } from '#layouts/Scenes/Social/SocialApplyView';
import type { vorlane_pt } from '#messages';
import { personRecord } from '../../Common/people/Person';
import { personOf } from '../personOf';
import { Reply } from '../Reply';
import { SocialPage } from './SocialPage';

/** Who would like to be a friend, the latest first. */
export class SocialApplyView extends SocialPage<SocialApplyViewLayout, vorlane_pt.Pt_apply_info_list> {
  static readonly _name = 'SocialApplyView';
  static readonly layout = SocialApplyViewLayout;
  protected override readonly follows = [m.social_m.model.applications.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_all, btn_none } = this.ui;
    const { model } = m.social_m;
    btn_all.on('click', () => void this.press(btn_all, () => model.reqAllApprove()), this);
    btn_none.on('click', () => void this.press(btn_none, () => model.reqAllReject()), this);
  }

  override afterShow(): void {
    super.afterShow();
    m.social_m.setIsRead();
  }

  protected override load() {
    return m.social_m.reqApply();
  }

  protected override get entries() {
    const { value } = m.social_m.model.applications;
    return value?.apply_info_list.toSorted((a, b) => b.apply_time - a.apply_time);
  }

  protected override countText(count: number): string {
    return `申请数:${count}`;
  }

  protected override recordOf(player: vorlane_pt.Pt_apply_info_list) {
    return personRecord(personOf(player));
  }

  protected override choose({ role_id }: vorlane_pt.Pt_apply_info_list, target: Node): void {
    const flag = { btn_yes: Reply.accept, btn_no: Reply.refuse }[target.name];
    // the next one moves up under the finger
    if (flag) void this.climb(target, () => m.social_m.model.reqApprove(flag, role_id));
  }
}
