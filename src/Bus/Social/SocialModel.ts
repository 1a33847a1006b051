import { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { NetReturnCode } from '#src/Torv/TorvCore/Net/NetReturnCode';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { coverWhile } from '../Common/touch/coverWhile';
import type { Reply } from './Reply';
import { SocialChatWinView } from './UI/SocialChatWinView';
import { SocialSearchView } from './UI/SocialSearchView';

type Asked = Promise<Answer<unknown>>;

/** The list without a player. */
const without = <Entry extends { readonly role_id: number }>(list: readonly Entry[], id: number): Entry[] =>
  list.filter(({ role_id }) => role_id !== id);

/** Whom the player knows, as the server last told it, and everything that he asks of it. */
export class SocialModel {
  readonly friends = new Held(10360011, {});
  readonly blacklist = new Held(10360008, {});
  readonly applications = new Held(10360004, {});
  readonly contacts = new Held(10360013, {});
  /** Players to make friends with: recommended ones, then those that were searched for. */
  readonly found = new Held(10360019, {});
  /** The talk that is open, or was last. */
  readonly talk = new Held(10360014, { role_id: 0 });
  private readonly searching = new Latest();

  requestFriendsView(): Asked {
    return coverWhile(this.friends.load());
  }

  /** Opens the search, which shows some players near the own level. */
  async reqSearchView(): Asked {
    const answer = await coverWhile(this.found.load());
    if (answer.ok) await m.uiMgr.showUI(SocialSearchView);
    return answer;
  }

  /** Finds players by a part of their names; false when it is refused, and the player has been told why. */
  reqSearch(key: string, limit: number): Promise<boolean> {
    const matters = this.searching.begin();
    return new Promise((settle) => {
      m.netMgr.request('Index/User/find', { key, limit }, ({ data }) => {
        const { value } = this.found;
        const isOk = data?.status?.code === NetReturnCode.SUCCES;
        if (value && matters() && isOk) {
          value.search_info_list = (data.data ?? []).map((hit) => vorlane_pt.Pt_role_info_list.create(hit));
          this.found.set();
        }
        settle(isOk);
      });
    });
  }

  /** The same by the game server, which knows the players on it only. */
  async requestSearchView(role_nickname: string): Asked {
    const answer = await ask(10360001, { role_nickname });
    if (answer.ok) this.found.set(vorlane_pt.Sc_10360019.create(answer.data));
    return answer;
  }

  async reqApprove(flag: Reply, role_id: number): Asked {
    const answer = await ask(10360005, { flag, role_id });
    if (answer.ok) this.dropApplication(role_id);
    return answer;
  }

  async reqAllApprove(): Asked {
    const answer = await ask(10360006, {});
    if (!answer.ok) return answer;
    const { role_info_list, flag } = answer.data;
    this.keepApplications(role_info_list);
    if (flag === 1) refuse('好友已满');
    return answer;
  }

  async reqAllReject(): Asked {
    const answer = await ask(10360007, {});
    if (answer.ok) this.keepApplications([]);
    return answer;
  }

  async reqAddFriend(role_id: number): Asked {
    const answer = await ask(10360002, { role_id });
    if (answer.ok) tell('好友申请成功');
    return answer;
  }

  /** The friend leaves the list when the server says so. */
  async reqDelFriend(role_id: number): Asked {
    const answer = await ask(10360012, { role_id });
    if (answer.ok) tell('删除成功');
    return answer;
  }

  async reqPullBlack(role_id: number): Asked {
    const answer = await ask(10360003, { role_id });
    if (!answer.ok) return answer;
    this.dropFriend(role_id);
    tell('拉黑成功');
    return answer;
  }

  reqBlackList(): Asked {
    return this.blacklist.load();
  }

  async reqDelBlack(role_id: number): Asked {
    const answer = await ask(10360009, { role_id });
    const { value } = this.blacklist;
    if (answer.ok && value) {
      value.blsck_list_info = without(value.blsck_list_info, role_id);
      this.blacklist.set();
    }
    return answer;
  }

  async reqAllDelBlack(): Asked {
    const answer = await ask(10360010, {});
    const { value } = this.blacklist;
    if (answer.ok && value) {
      value.blsck_list_info = [];
      this.blacklist.set();
    }
    return answer;
  }

  /** Opens the talk with a player; the search, if it has led there, gives way. */
  async reqChatWin(role_id: number): Asked {
    const answer = await coverWhile(this.talk.load({ role_id }));
    if (answer.ok) {
      if (m.uiMgr.isShowing(SocialSearchView)) m.uiMgr.hideUI(SocialSearchView);
      await m.uiMgr.showUI(SocialChatWinView);
    }
    return answer;
  }

  /** The line itself comes as a push. */
  async sendChatMsg(role_id: number, msg: string): Asked {
    const answer = await ask(10360015, { role_id, msg });
    if (answer.ok) tell('发送成功');
    return answer;
  }

  async delChat(role_id: number): Asked {
    const answer = await ask(10360016, { role_id });
    const { value } = this.contacts;
    if (answer.ok && value) {
      value.aontact_list_info = answer.data.aontact_list_info;
      this.contacts.set();
    }
    return answer;
  }

  dropFriend(role_id: number): void {
    const { value } = this.friends;
    if (!value) return;
    value.friend_list_info = without(value.friend_list_info, role_id);
    this.friends.set();
  }

  /**
   * Takes a new line into the open talk; before there was one, the line begins it. One of anybody else only lights the dot
   * of his contact.
   */
  hear(push: vorlane_pt.Sc_10360014): void {
    const { role_id, private_chat_txt } = push;
    const { value } = this.talk;
    if (!value) this.talk.set(push);
    if (value?.role_id !== role_id) return;
    value.private_chat_txt = [...value.private_chat_txt, ...private_chat_txt];
    this.talk.set();
    const isTheirs = private_chat_txt.some((line) => line.role_id === role_id);
    // whoever has it before his eyes has read it
    if (isTheirs && this.isTalkingWith(role_id)) void ask(10360014, { role_id });
  }

  isTalkingWith(role_id: number): boolean {
    return this.talk.value?.role_id === role_id && m.uiMgr.isShowing(SocialChatWinView);
  }

  private dropApplication(role_id: number): void {
    this.keepApplications(without(this.applications.value?.apply_info_list ?? [], role_id));
  }

  private keepApplications(list: vorlane_pt.Pt_apply_info_list[]): void {
    const { value } = this.applications;
    if (value) value.apply_info_list = list;
    this.applications.set();
  }
}
