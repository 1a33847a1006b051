import { ownWords } from '../../content/people/ownWords';
import { type Occasion, words } from '../../content/people/words';
import { Attention } from './Attention';
import type { Person } from './Person';

/** Occasions to say first what only he would say. */
const personal: ReadonlySet<Occasion> = new Set(['friends', 'self']);

/** Says to a player what fits the occasion, in somebody's manner; false when he has nothing new to say today. */
export function speak(self: Person, role_id: number, occasion: Occasion): boolean {
  const { name, voice } = self.character;
  const own = ownWords[name] ?? [];
  const common = words[occasion][voice === 'r' ? 'g' : voice];
  if (personal.has(occasion) && tell(self, role_id, own)) return true;
  return tell(self, role_id, occasion === 'hello' ? [...own, ...common] : common);
}

/** Says one of the lines to a player; false when he has heard them all today. */
export function tell(self: Person, role_id: number, lines: readonly string[]): boolean {
  const msg = Attention.of(self.game, role_id).choose(lines);
  return msg !== undefined && self.ask(10360015, { role_id, msg }) !== undefined;
}
