import { Language } from '#src/Const/Language';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { loaded } from '../loaded';
import type { Person } from './Person';

/** A line of a menu; one with `skin` 1 stands out. */
interface Entry {
  readonly title: string;
  readonly skin?: number;
  readonly cb: () => void;
}

type Act = 'befriend' | 'apply' | 'talk' | 'spar' | 'block';

/** What stands out in a menu: the first of these that it has. */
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
  const first = likeliest.find((act) => acts.includes(act));
  const entries = acts.flatMap((act) => {
    if (typeof act !== 'string') return act;
    const entry = common(act, role_id);
    return entry ? { ...entry, skin: act === first ? 1 : 2 } : [];
  });
  void m.common_popUp_m.showOperatList(entries);
}

/** Nothing in a game without the feature that does it. */
function common(act: Act, role_id: number): Entry | undefined {
  const model = loaded('social_m')?.model;
  const arena = loaded('arena_m');
  if (act === 'spar') return arena && { title: '切磋', cb: () => arena.send_Fight_With_Friend(role_id) };
  if (!model) return undefined;
  const befriend = (): void => void model.reqAddFriend(role_id).then(explain);
  return {
    befriend: { title: '加好友', cb: befriend },
    // the same, where people are listed with whom one talks already
    apply: { title: '申请好友', cb: befriend },
    talk: { title: '私聊', cb: () => void model.reqChatWin(role_id).then(explain) },
    block: { title: '拉黑', cb: () => void model.reqPullBlack(role_id).then(explain) },
  }[act];
}
