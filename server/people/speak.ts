import { chatChannelType } from '#src/Const/chatChannels';
import { ownWords } from '../../content/people/ownWords';
import { type Occasion, words } from '../../content/people/words';
import { ChatKind } from '../common/chat';
import { guildOf } from '../common/guilds';
import { partiesOf } from '../common/parties';
import { Attention } from './Attention';
import { isPlaying } from './isPlaying';
import type { Person } from './Person';

/** Occasions to say first what only he would say. */
const personal: ReadonlySet<Occasion> = new Set(['friends', 'self']);

/** Says to a player what fits the occasion, in somebody's manner; false when he has nothing new to say today. */
export function speak(self: Person, role_id: number, occasion: Occasion): boolean {
  const own = ownWords[self.character.name] ?? [];
  const common = wordsOf(self, occasion);
  if (personal.has(occasion) && tell(self, role_id, own)) return true;
  return tell(self, role_id, occasion === 'hello' ? [...own, ...common] : common);
}

/** Says to his party what fits the occasion, unless its captain has heard all of it today. */
export function speakUp(self: Person, occasion: Occasion): void {
  sayTo(self, chatChannelType.team, partiesOf(self.game).of(self.role_id)?.captain, occasion);
}

/** Says to his guild what fits the occasion, if a player is there who hasn't heard all of it today. */
export function speakInGuild(self: Person, occasion: Occasion): void {
  const { game, role_id } = self;
  const hearer = guildOf(game, role_id)?.members.find((member) => isPlaying(game, member.role_id));
  sayTo(self, chatChannelType.sect, hearer?.role_id, occasion);
}

/** One of those who hear it counts: he shouldn't hear a line twice a day. */
function sayTo(self: Person, chat_type: number, hearer: number | undefined, occasion: Occasion): void {
  const msg = hearer && Attention.of(self.game, hearer).choose(wordsOf(self, occasion));
  if (msg) self.ask(10070001, { chat_type, type: ChatKind.text, msg });
}

const wordsOf = ({ character: { voice } }: Person, occasion: Occasion): readonly string[] =>
  words[occasion][voice === 'r' ? 'g' : voice];

/** Says one of the lines to a player; false when he has heard them all today. */
export function tell(self: Person, role_id: number, lines: readonly string[]): boolean {
  const msg = Attention.of(self.game, role_id).choose(lines);
  return msg !== undefined && self.ask(10360015, { role_id, msg }) !== undefined;
}
