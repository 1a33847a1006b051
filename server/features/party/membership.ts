/*
 * Changes who is in a party, who leads it and who waits for it, and tells those concerned. Parties
 * are never altered in place: each step stores a new copy, so a step that follows another has to
 * read the party again or build on the newest copy. Whoever founds or joins a party is first taken
 * off the lists of all parties by withdraw.
 */
import { type Party, partiesOf, places } from '../../common/parties';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { endCheck } from './readyCheck';
import { nameOf, playerRecord } from './records';
import { tellAll } from './tellAll';

/**
 * Gives a new list; an id that isn't in it changes nothing.
 */
const without = (list: readonly number[], role_id: number): readonly number[] =>
  list.filter((id) => id !== role_id);

/**
 * Doesn't check that the captain is free of a party; the caller has to.
 */
export function found(game: Game, captain: number, copy: number): void {
  const server_id = game.players.get(captain)?.server_id ?? 0;
  const limit = { isOn: false, power: 0 };
  const lists = { members: [captain], applicants: [], invited: [] };
  withdraw(game, captain);
  const id = game.store.newId();
  partiesOf(game).set({ id, server_id, copy, since: now(), captain, ...lists, limit, passed: 0, lines: [] });
}

/** Takes somebody in; all hear of it. */
export function join(game: Game, id: number, role_id: number): void {
  const parties = partiesOf(game);
  const party = parties.get(id);
  if (!party) throw new Refusal(ErrorCode.PARTY_GONE);
  if (parties.of(role_id)) throw new Refusal(ErrorCode.HAS_PARTY);
  if (party.members.length >= places) throw new Refusal(ErrorCode.PARTY_FULL);
  withdraw(game, role_id);
  // withdraw may just have stored this very party without his application. Building on the older
  // copy would bring the application back, so the party is read again.
  const next = { ...(parties.get(id) ?? party), members: [...party.members, role_id] };
  parties.set(next);
  tellAll(game, next, 10350019, { is_enter: 1, player_name: nameOf(game, role_id), role_id });
}

/** Takes a member out; whoever has been there longest leads from then on, if it was the captain. */
export function quit(game: Game, role_id: number, hears: 'all' | 'others'): void {
  const parties = partiesOf(game);
  const party = parties.of(role_id);
  if (!party) return;
  const members = without(party.members, role_id);
  // join adds at the end, so the first one left has been there longest. With nobody left the
  // captain is 0.
  const captain = party.captain === role_id ? (members[0] ?? 0) : party.captain;
  // Ends the check while the party still has it; the copy stored next has none.
  if (party.check) endCheck(game, party, role_id);
  parties.set({ ...party, members, captain, check: undefined });
  const except = hears === 'others' ? role_id : undefined;
  // Tells the party as it was before, so the one who goes hears it too unless he is excepted.
  tellAll(game, party, 10350019, { is_enter: 2, player_name: nameOf(game, role_id), role_id }, except);
  // Has to follow the set above, as lead reads the stored party and would otherwise write back the
  // old members.
  if (captain !== party.captain && captain) lead(game, captain);
}

/** Has a member lead his party. */
export function lead(game: Game, role_id: number): void {
  const parties = partiesOf(game);
  const party = parties.of(role_id);
  if (!party) return;
  const next = { ...party, captain: role_id };
  parties.set(next);
  tellAll(game, next, 10350020, { new_cap_name: nameOf(game, role_id) });
  // The applications stay with the party, and the new captain hasn't seen them yet.
  tellApplicants(game, next);
}

/** The captain alone answers applications, so he alone hears who waits for him. */
export function setApplicants(game: Game, party: Party, applicants: readonly number[]): void {
  const next = { ...party, applicants };
  partiesOf(game).set(next);
  tellApplicants(game, next);
}

function tellApplicants(game: Game, { captain, applicants }: Party): void {
  const players = applicants.map((role_id) => playerRecord(game, role_id));
  game.clientOf(captain)?.push(10350016, { players });
}

/** Whoever has found a party no longer waits for the others. */
function withdraw(game: Game, role_id: number): void {
  const parties = partiesOf(game);
  // Parties are stored inside the loop, so it runs over a copy.
  for (const party of [...parties]) {
    const { applicants, invited } = party;
    const next = { ...party, invited: without(invited, role_id) };
    // next already lacks the invitation, so one store is enough for somebody on both lists. Only a
    // lost application is told to the captain.
    if (applicants.includes(role_id)) setApplicants(game, next, without(applicants, role_id));
    else if (invited.includes(role_id)) parties.set(next);
  }
}
