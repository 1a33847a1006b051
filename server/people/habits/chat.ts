import type { Payload, Requests } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import { anyAnswers } from '../../../content/people/answers';
import { lines } from '../../../content/people/lines';
import { gearPlaces } from '../../../content/tables/kit/gearParts';
import { gearItem, tierOf } from '../../../content/tables/kit/growth';
import { pick } from '../../common/chance';
import { ChatKind } from '../../common/chat';
import { now } from '../../game/clock';
import { awakeOn } from '../awakeOn';
import type { Habit } from '../Habit';
import type { Person } from '../Person';
import { isQuestion, knownAbout } from '../questions';
import { Talk } from '../Talk';

/** How often somebody answers a question, after the asker's first one of a day: that one never goes unheard. */
const answered = 0.7;

/** Seconds for which somebody has just come. */
const justNow = 600;

const { nation } = chatChannelType;

/** People talk to everybody, each in his own way. */
export default {
  hears: {
    10070002({ chat_txt }, self) {
      const { chat_type, msg_txt = '', account_id = 0 } = chat_txt ?? {};
      if (!chat_txt || chat_type !== nation || !Talk.of(self).isNews(chat_txt, account_id)) return;
      if (!isQuestion(msg_txt)) return;
      if (!Talk.of(self).isFirstOf(account_id) && Math.random() > answered) return;
      const others = awakeOn(self.game, self.player.server_id).filter(
        ({ character, player }) => character.voice !== '-' && player.account_id !== account_id,
      );
      const answerer = pick(others.filter(({ character }) => character.voice === 'a')) ?? pick(others);
      answerer?.soon(5, 20, () => say(answerer, knownAbout(msg_txt)) || say(answerer, anyAnswers));
    },
  },

  idles(self) {
    if (!Talk.of(self).isQuiet) return;
    const { voice, guild } = self.character;
    if (voice === 's') {
      say(self, findsOf(self), (item) => ({ type: ChatKind.item, goods_id: [Number(item)] }));
      return;
    }
    const values = new Map([
      ['{guild}', guild],
      ['{name}', pick(comersBeside(self))],
    ]);
    const isFull = (line: string) => [...values].every(([mark, value]) => value || !line.includes(mark));
    const fill = (line: string) => line.replace(/\{\w+\}/, (mark) => values.get(mark) ?? '');
    say(self, (lines[voice] ?? []).filter(isFull), (line) => ({ type: ChatKind.text, msg: fill(line) }));
  },
} satisfies Habit;

type Speech = Payload<Requests[10070001]>;

/** Says one of the lines to everybody; false when none is open any more today. */
function say(
  self: Person,
  wanted: readonly string[],
  speech: (line: string) => Speech = (msg) => ({ type: ChatKind.text, msg }),
): boolean {
  const talk = Talk.of(self);
  const line = pick(talk.open(self, wanted));
  if (!line || !self.ask(10070001, { ...speech(line), chat_type: nation })) return false;
  talk.goOn(self, line);
  return true;
}

/** Good gear of the tier that somebody wears. */
function findsOf({ player }: Person): string[] {
  const tier = tierOf(player.heroes[0]?.grade ?? 1);
  return [4, 4, 4, 5, 5, 6].flatMap((rare) =>
    gearPlaces.map((position) => String(gearItem(tier, rare, position))),
  );
}

/** Names of those who have just come to the same server. */
function comersBeside(self: Person): string[] {
  return [...self.game.playing(self.player.server_id)]
    .filter((client) => client !== self && now() - client.player.last_login < justNow)
    .map(({ player }) => player.nickname);
}
