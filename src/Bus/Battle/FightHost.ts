import type { Lookups } from '#src/Bus/Store/Lookups';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';

/** What the rules tell those who watch; no answer changes a number. */
export interface FightShow {
  /** A figure begins a clip for which it has a sound or an effect: "run", "dead", its idle one. */
  clip(figure: IEntity, name: string): void;
}

/** What the rules need from whoever runs them. */
export interface FightHost {
  readonly st: Lookups;
  readonly show: FightShow;
  /** Whether somebody may stand there. */
  canMove(at: Readonly<IPos>, mapId: number): boolean;
}

/** The surroundings of all rules. */
export let host: FightHost;

/** The client does so once, the server around each report. */
export function setFightHost(value: FightHost): void {
  host = value;
}
