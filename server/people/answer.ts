import type { Voice } from '../../content/people/cast';
import { isLate } from './isAwake';
import { isNear } from './isNear';
import { occasionOf } from './occasionOf';
import type { Person } from './Person';
import { knownAbout } from './questions';
import { speak, tell } from './speak';
import { Talk } from './Talk';

/** Those who answer questions, and those who look for new comrades, know a lot. */
const experienced: ReadonlySet<Voice> = new Set(['a', 'r']);

/** Says to a player what fits the line that he has written. */
export function answer(self: Person, role_id: number, text: string): void {
  const occasion = occasionOf(text);
  const excuse = isLate() ? 'tired' : 'busy';
  if (occasion === 'comes') {
    const other = self.game.players.get(role_id);
    speak(self, role_id, other && isNear(other, self.player) ? excuse : 'far');
    return;
  }
  const known = occasion === 'answer' && experienced.has(self.character.voice) ? knownAbout(text) : [];
  // who has nothing to say any more excuses himself
  if (!tell(self, role_id, Talk.of(self).unsaid(known)) && !speak(self, role_id, occasion)) {
    speak(self, role_id, excuse);
  }
}
