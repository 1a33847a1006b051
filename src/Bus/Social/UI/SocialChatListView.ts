import type { Node } from '#engine';
import { SocialChatListViewLayout } from '#layouts/Scenes/Social/SocialChatListView';
import type { vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { Tools } from '#src/core/utils/Tools';
import { personRecord } from '../../Common/people/Person';
import { look, personMenu } from '../../Common/people/personMenu';
import { personOf } from '../personOf';
import { SocialPage } from './SocialPage';

/** With whom the player has talked, the latest first. */
export class SocialChatListView extends SocialPage<
  SocialChatListViewLayout,
  vorlane_pt.Pt_aontact_role_list
> {
  static readonly _name = 'SocialChatListView';
  static readonly layout = SocialChatListViewLayout;
  protected override readonly follows = [m.social_m.model.contacts.changed];

  protected override load() {
    return m.social_m.reqChatList();
  }

  protected override get entries() {
    const { value } = m.social_m.model.contacts;
    return value?.aontact_list_info.toSorted((a, b) => b.last_speak_time - a.last_speak_time);
  }

  protected override countText(count: number): string {
    return `联系人数:${count}/${m.st.generalCfg(General.contacts)}`;
  }

  protected override recordOf(contact: vorlane_pt.Pt_aontact_role_list) {
    const { last_speak_time, red_dot, relation_state } = contact;
    return {
      ...personRecord(personOf(contact)),
      dot: red_dot === 0,
      stranger: relation_state === 0,
      time: Tools.formatTimeStampToDate(last_speak_time),
    };
  }

  /** The head opens the menu, all else the talk. */
  protected override choose(contact: vorlane_pt.Pt_aontact_role_list, target: Node): void {
    const { model } = m.social_m;
    const { role_id } = contact;
    if (target.name !== 'head') {
      void this.press(target, () => model.reqChatWin(role_id));
      return;
    }
    const drop = (): void => void this.press(target, () => model.delChat(role_id));
    const isFriend = contact.relation_state !== 0;
    const known = [look(personOf(contact)), ...(isFriend ? (['spar'] as const) : [])];
    const others = isFriend ? [] : (['apply'] as const);
    personMenu(role_id, [...known, { title: '删除私聊', cb: drop }, ...others, 'block']);
  }
}
