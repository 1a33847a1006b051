import { Language } from '#src/Const/Language';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { Person } from './Person';

/** A line of a menu; one with `skin` 1 stands out. */
interface Entry {
  readonly title: string;
  readonly skin?: number;
  readonly cb: () => void;
}

type Act = 'befriend' | 'apply' | 'talk' | 'spar' | 'block';

/** What stands out in a menu: the first of these that it has, and that there is still a use for. */
const likeliest: readonly Act[] = ['befriend', 'apply', 'talk', 'spar'];

/** A line that shows what a list knows of somebody. */
export const look = (person: Person): Entry => ({
  title: '查看',
  cb: () => void m.common_popUp_m.showPerson(person),
});

/** Opens a menu of what can be done with a player: what all lists offer, by name, and lines of their own. */
export function personMenu(role_id: number, acts: readonly (Act | Entry)[]): void {
  if (role_id === m.YMain.plyId) {
    refuse(m.st.getLanguage(Language.ARENA_SEASON_SELF));
    return;
  }
  const friends = m.social_m.model.friends.known()?.friend_list_info ?? [];
  const isFriend = friends.some((friend) => friend.role_id === role_id);
  const useless: readonly Act[] = isFriend ? ['befriend', 'apply'] : [];
  const first = likeliest.find((act) => acts.includes(act) && !useless.includes(act));
  const entries = acts.map((act) =>
    typeof act === 'string' ? { ...common(act, role_id), skin: act === first ? 1 : 2 } : act,
  );
  void m.common_popUp_m.showOperatList(entries);
}

function common(act: Act, role_id: number): Entry {
  const { model } = m.social_m;
  const befriend = (): void => void model.reqAddFriend(role_id).then(explain);
  return {
    befriend: { title: '加好友', cb: befriend },
    // the same, where people are listed with whom one talks already
    apply: { title: '申请好友', cb: befriend },
    talk: { title: '私聊', cb: () => void model.reqChatWin(role_id).then(explain) },
    spar: { title: '切磋', cb: () => void m.arena_m.send_Fight_With_Friend(role_id) },
    block: { title: '拉黑', cb: () => void model.reqPullBlack(role_id).then(explain) },
  }[act];
}
