import type { Voice } from '../../content/people/cast';
import { topLevel } from '../common/standing';
import { isLate } from './isAwake';
import { occasionOf } from './occasionOf';
import type { Person } from './Person';
import { knownAbout } from './questions';
import { speak, tell } from './speak';
import { Talk } from './Talk';

/** Those who answer questions, and those who look for new comrades, know a lot. */
const experienced: ReadonlySet<Voice> = new Set(['a', 'r']);

/** Levels between two who can still go out together. */
const near = 15;

/** Says to a player what fits the line that he has written. */
export function answer(self: Person, role_id: number, text: string): void {
  const occasion = occasionOf(text);
  const excuse = isLate() ? 'tired' : 'busy';
  if (occasion === 'comes') {
    speak(self, role_id, isNear(self, role_id) ? excuse : 'far');
    return;
  }
  const known = occasion === 'answer' && experienced.has(self.character.voice) ? knownAbout(text) : [];
  // who has nothing to say any more excuses himself
  if (!tell(self, role_id, Talk.of(self).unsaid(known)) && !speak(self, role_id, occasion)) {
    speak(self, role_id, excuse);
  }
}

function isNear({ game, player }: Person, role_id: number): boolean {
  const other = game.players.get(role_id);
  return other !== undefined && Math.abs(topLevel(other) - topLevel(player)) <= near;
}
