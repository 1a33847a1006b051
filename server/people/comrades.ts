import { isBusy } from '../common/busy';
import { pick } from '../common/chance';
import { needCompany } from '../common/company';
import { isOpen, trialFunction } from '../common/opening';
import { type Party, partiesOf, places } from '../common/parties';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import { once } from '../game/once';
import { awakeOn } from './awakeOn';
import { isNear } from './isNear';
import { Person } from './Person';

/** Seconds that a party waits for the first who asks to join, and for each other one. */
const [first, next] = [30, 15];
/** Questions that wait for an answer at the same time. */
const patience = 2;

/** When somebody last asked to join a party, and who has. */
interface Call {
  at: number;
  readonly asked: Set<number>;
}
const calls = once((_: Game) => new Map<number, Call>());

/** Has people ask to join the parties that players have founded and that wait for others. */
export function gatherCompany(game: Game): void {
  const all = calls(game);
  for (const id of all.keys()) if (!partiesOf(game).get(id)) all.delete(id);
  for (const party of partiesOf(game)) {
    const { id, since, members, applicants, check } = party;
    const call = all.get(id) ?? { at: since + first - next, asked: new Set<number>() };
    all.set(id, call);
    if (members.length >= places || applicants.length >= patience || check || now() < call.at + next)
      continue;
    call.at = now();
    sendSomebody(game, party, call);
  }
}

function sendSomebody(game: Game, { id: t_id, captain }: Party, { asked }: Call): void {
  const leader = game.clientOf(captain);
  if (!leader || leader instanceof Person || isBusy(leader)) return;
  const able = awakeOn(game, leader.player.server_id)
    .filter(({ player: { role_id } }) => !asked.has(role_id) && !partiesOf(game).of(role_id))
    .filter((person) => !isBusy(person) && isNear(person.player, leader.player));
  // who is made for it comes first
  const grown = able.filter((client) => isOpen(client, trialFunction));
  const person = pick(grown.length > 0 ? grown : able);
  if (person?.role_id === undefined) needCompany(leader, places);
  else {
    asked.add(person.role_id);
    person.soon(0, 5, () => void person.ask(10350003, { t_id }));
  }
}
