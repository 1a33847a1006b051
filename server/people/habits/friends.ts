import { count, times } from '../../common/counts';
import { isOpen } from '../../common/opening';
import { hasBlocked, socialOf } from '../../common/social';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { Attention } from '../Attention';
import { answer } from '../answer';
import type { Habit } from '../Habit';
import { isLate } from '../isAwake';
import { memoriesOf } from '../memories';
import type { Person } from '../Person';
import { speak } from '../speak';

const friendsFunction = 392006;

/** Seconds after which somebody has seen what concerns him. */
const notice = [8, 45] as const;

/** Things in common after which somebody asks to be friends. */
const enough = 3;

/** People answer whoever asks or writes, think of those whom they have met, and look after their friends. */
export default {
  hears: {
    // comes with each login
    10030001: (_, self) =>
      self.soon(...notice, () => {
        welcomeAll(self);
        answerAll(self);
      }),
    10360004: (_, self) => self.soon(...notice, () => welcomeAll(self)),
    10360013: (_, self) => self.soon(...notice, () => answerAll(self)),
    /** Somebody whom he has asked has agreed. */
    10360011({ friend_list_info = [] }, self) {
      const role_id = friend_list_info.at(-1)?.role_id;
      if (role_id) self.soon(...notice, () => greetFriend(self, role_id));
    },
  },

  idles(self) {
    const { game, player } = self;
    const known = new Set([...socialOf(player).friends, ...Object.keys(memoriesOf(player)).map(Number)]);
    for (const role_id of known) {
      const other = game.players.get(role_id);
      if (!other || hasBlocked(other, player.role_id) || !isOpen({ game, player: other }, friendsFunction))
        continue;
      const act = wishFor(self, other);
      if (!act || !Attention.of(game, role_id).take()) continue;
      act();
      return;
    }
  },
} satisfies Habit;

/** Agrees to be friends with all who have asked. */
function welcomeAll(self: Person): void {
  for (const { role_id } of [...socialOf(self.player).applications]) {
    if (self.ask(10360005, { flag: 1, role_id })) greetFriend(self, role_id);
  }
}

/** The first word to a new friend, which is that of the day too. */
function greetFriend(self: Person, role_id: number): void {
  count(self, helloTo(role_id), 'day');
  speak(self, role_id, 'friends');
}

/** Counts that somebody has said hello. */
const helloTo = (role_id: number): string => `hello ${role_id}`;

/** Answers everybody who has written, once. */
function answerAll(self: Person): void {
  const unread = socialOf(self.player).contacts.filter(({ isUnread }) => isUnread);
  for (const { role_id } of unread) {
    const lines = self.ask(10360014, { role_id })?.private_chat_txt ?? [];
    answer(self, role_id, lines.findLast((line) => line.role_id === role_id)?.msg_txt ?? '');
  }
}

/** What somebody would like to begin with a player, if anything. */
function wishFor(self: Person, other: PlayerRecord): (() => void) | undefined {
  const { game, player } = self;
  const { role_id } = other;
  const { contacts } = socialOf(player);
  // first comes the answer to what he has written
  if (contacts.some((contact) => contact.role_id === role_id && contact.isUnread)) return undefined;
  const memory = memoriesOf(player)[role_id];
  const isFriend = socialOf(player).friends.includes(role_id);
  const isHere = game.clientOf(role_id) !== undefined;
  if (memory?.news) {
    const { news } = memory;
    return () => {
      memory.news = '';
      speak(self, role_id, news);
    };
  }
  if (memory && !isFriend && !memory.hasAsked && memory.times >= enough) {
    return () => {
      memory.hasAsked = true;
      self.ask(10360002, { role_id });
    };
  }
  const hello = helloTo(role_id);
  if (!isFriend || times(self, hello, 'day') > 0 || (!isHere && !isLate())) return undefined;
  return () => {
    count(self, hello, 'day');
    speak(self, role_id, isHere ? 'hello' : 'night');
  };
}
