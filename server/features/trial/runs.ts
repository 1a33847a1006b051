import { ECopy } from '#src/Const/ECopy';
import type { IT_instanceBossTrials } from '#tables';
import { characterOf } from '../../common/characterOf';
import { rowOf } from '../../common/rowOf';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { kind } from '../../game/kind';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';
import { mapOf } from '../../game/startValues';

export const instance = ECopy.TeamTrial;

declare module '../../game/part' {
  interface PlayerParts {
    trial: {
      /** The shortest time in which each layer was cleared, in seconds. */
      best: Record<string, number>;
      /** Uses several entries for one run. */
      isSeveral: boolean;
    };
  }
}

export const trialOf = part('trial', { best: {}, isSeveral: false });

/** Somebody in a run. */
interface Member {
  /** Entries that he has used: it pays him as often. */
  several: number;
  /** Without an entry he only helps. */
  isAssist: boolean;
}

/** A way through the layers, alone or as a party. */
export interface Run {
  readonly id: number;
  /** The party, and when all of it were ready; 0 alone. */
  readonly party: number;
  readonly since: number;
  layer: number;
  /** Seconds that the layer has taken; below 0 before its clock runs. */
  time: number;
  /** How many of each target have fallen. */
  fallen: Record<string, number>;
  /** By `role_id`. */
  members: Record<string, Member>;
}

export const runs = kind<Run>('trials', {
  id: 0,
  party: 0,
  since: 0,
  layer: 1,
  time: -1,
  fallen: {},
  members: mapOf({ several: 1, isAssist: false }),
});

export function runOf(game: Game, role_id: number): Run | undefined {
  for (const run of runs(game)) if (role_id in run.members) return run;
  return undefined;
}

export const membersOf = ({ members }: Run): number[] => Object.keys(members).map(Number);

export const layerOf = (game: Pick<Game, 'st'>, layer: number): IT_instanceBossTrials =>
  rowOf({ game }, 'cfg_instanceBossTrials', layer);

/** The first layer that somebody hasn't passed; the server's own people know them all. */
export function nextLayer(game: Pick<Game, 'st'>, player: PlayerRecord): number {
  const rows = [...game.st.table.cfg_instanceBossTrials.rows.values()];
  const isPassed = ({ id, layer_condition: [, limit] }: IT_instanceBossTrials) =>
    characterOf(player) !== undefined || (trialOf(player).best[id] ?? Number.POSITIVE_INFINITY) <= limit;
  return (rows.find((row) => !isPassed(row)) ?? rows.at(-1))?.id ?? 1;
}

/** The player's run; without one he is refused. */
export function ownRun({ game, player }: Client): Run {
  const run = runOf(game, player.role_id);
  if (!run) throw new Refusal(ErrorCode.NO_TRIAL);
  return run;
}
