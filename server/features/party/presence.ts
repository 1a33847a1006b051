import { partiesOf } from '../../common/parties';
import { now } from '../../game/clock';
import type { Game } from '../../game/Game';
import { once } from '../../game/once';
import { quit, setApplicants } from './membership';
import { tellAll } from './tellAll';

/** Seconds after which a member who is away is out. */
const patience = 5 * 60;

/** Since when members are away, by their `role_id`. */
const absences = once((_: Game) => new Map<number, number>());

/** Tells parties who of them has gone and who is back, and takes out who stays away. Who has applied has to stay. */
export function watchPresence(game: Game): void {
  const away = absences(game);
  for (const party of [...partiesOf(game)]) {
    const applicants = party.applicants.filter((role_id) => game.clientOf(role_id));
    if (applicants.length < party.applicants.length) setApplicants(game, party, applicants);
    for (const role_id of party.members) {
      const isHere = game.clientOf(role_id) !== undefined;
      const since = away.get(role_id);
      if (isHere !== (since === undefined)) {
        if (isHere) away.delete(role_id);
        else away.set(role_id, now());
        tellAll(game, party, 10350024, { role_id, state: isHere ? 1 : 2 }, role_id);
      } else if (since !== undefined && now() - since >= patience) {
        away.delete(role_id);
        quit(game, role_id, 'others');
      }
    }
  }
}
