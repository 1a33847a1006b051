import { ECopy } from '#src/Const/ECopy';
import { isBusy } from '../../common/busy';
import { trialFunction } from '../../common/opening';
import { type Party, partiesOf } from '../../common/parties';
import { now } from '../../game/clock';
import { ErrorCode } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { nameOf, no, playerRecord, yes } from './records';
import { tellAll } from './tellAll';

/** Seconds in which all have to agree; who says nothing isn't ready. */
const patience = 20;

/** Why a party can't set out, as its captain reads it; with the name of the member. */
type Obstacle = { readonly result: ErrorCode; readonly param: readonly string[] };

/** The functions that open what parties play. */
const functions: { readonly [copy: number]: number } = { [ECopy.TeamTrial]: trialFunction };

/** Asks all whether they are ready, the captain is. Tells who of them can't come. */
export function beginCheck(game: Game, party: Party): Obstacle | undefined {
  const { captain, members, copy } = party;
  const clients = members.map((role_id) => ({ role_id, client: game.clientOf(role_id) }));
  const busy = clients.find(({ client }) => client && isBusy(client));
  if (busy) return { result: ErrorCode.MEMBER_BUSY, param: [nameOf(game, busy.role_id)] };
  const low = clients.find(({ client }) => client && !client.mayUse(functions[copy] ?? 0));
  if (low) return { result: ErrorCode.MEMBER_TOO_LOW, param: [nameOf(game, low.role_id)] };
  const next = { ...party, check: { until: now() + patience, ready: [captain] } };
  partiesOf(game).set(next);
  proceed(game, next);
  return undefined;
}

export function answerCheck(game: Game, party: Party, role_id: number, isReady: boolean): void {
  const { check } = party;
  if (!check) return;
  if (!isReady) {
    endCheck(game, party, role_id);
    return;
  }
  const next = { ...party, check: { ...check, ready: [...new Set([...check.ready, role_id])] } };
  partiesOf(game).set(next);
  proceed(game, next);
}

/** Tells all how it stands; once a second, and with each answer. */
export function proceed(game: Game, party: Party): void {
  const { check, members } = party;
  if (!check) return;
  const { ready, until } = check;
  const missing = members.find((role_id) => !ready.includes(role_id));
  // also who has agreed may have gone to fight since
  const gone = members.find((role_id) => {
    const client = game.clientOf(role_id);
    return !client || isBusy(client);
  });
  if (gone === undefined && missing === undefined) endCheck(game, party);
  else if (gone !== undefined || now() >= until) endCheck(game, party, gone ?? missing);
  else {
    tellAll(game, party, 10350021, {
      members: members.map((role_id) => ({
        base_info: playerRecord(game, role_id),
        is_sure: ready.includes(role_id) ? yes : no,
      })),
      less_time: until - now(),
    });
  }
}

/** All are ready, or somebody isn't. */
export function endCheck(game: Game, party: Party, unready?: number): void {
  const isReady = unready === undefined;
  partiesOf(game).set({ ...party, check: undefined, passed: isReady ? now() : 0 });
  const refusal = { result: ErrorCode.MEMBER_NOT_READY, param: [isReady ? '' : nameOf(game, unready)] };
  tellAll(game, party, 10350022, isReady ? {} : { res: refusal });
}
