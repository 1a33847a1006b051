import { chatChannelType } from '#src/Bus/const/chatChannels';
import { ownWords } from '../../content/people/ownWords';
import { type Occasion, words } from '../../content/people/words';
import { ChatKind } from '../common/chat';
import { partiesOf } from '../common/parties';
import { Attention } from './Attention';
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
  const { game, role_id } = self;
  const captain = partiesOf(game).of(role_id)?.captain;
  const msg = captain && Attention.of(game, captain).choose(wordsOf(self, occasion));
  if (msg) self.ask(10070001, { chat_type: chatChannelType.team, type: ChatKind.text, msg });
}

const wordsOf = ({ character: { voice } }: Person, occasion: Occasion): readonly string[] =>
  words[occasion][voice === 'r' ? 'g' : voice];

/** Says one of the lines to a player; false when he has heard them all today. */
export function tell(self: Person, role_id: number, lines: readonly string[]): boolean {
  const msg = Attention.of(self.game, role_id).choose(lines);
  return msg !== undefined && self.ask(10360015, { role_id, msg }) !== undefined;
}
