import { type Occasion, ownWords, words } from '../../content/people/words';
import { Attention } from './Attention';
import type { Person } from './Person';

/** Occasions to say what only he would say. */
const personal: ReadonlySet<Occasion> = new Set(['friends', 'hello']);

/** Says to a player what fits the occasion, in somebody's manner; false when he has nothing new to say today. */
export function speak(self: Person, role_id: number, occasion: Occasion): boolean {
  const { name, voice } = self.character;
  const attention = Attention.of(self.game, role_id);
  const own = personal.has(occasion) && attention.choose(ownWords[name] ?? []);
  const line = own || attention.choose(words[occasion][voice === 'r' ? 'g' : voice]);
  return line !== undefined && self.ask(10360015, { role_id, msg: line }) !== undefined;
}
