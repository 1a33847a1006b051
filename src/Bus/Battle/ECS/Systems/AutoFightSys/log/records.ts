import type { Payload, vorlane_pt } from '#messages';
import type { AttObj } from '../../../Comps/FighterData';

export type BuffLog = Payload<vorlane_pt.Pt_buff_log>;
export type SkillLog = Payload<vorlane_pt.Pt_skill_log>;

/** A buff that worked: what the server made of it, and what the client did. */
export interface BuffEntry {
  svrLog?: BuffLog;
  svrTarAttMap?: AttObj;
  clientLog?: BuffLog;
  clientTarAttMap?: AttObj;
}

/** A skill that hit somebody. */
export interface SkillEntry {
  svrLog?: SkillLog;
  svrSelfAttMap?: AttObj;
  svrTarAttMap?: AttObj;
  clientLog?: SkillLog;
  clientSelfAttMap?: AttObj;
  clientTarAttMap?: AttObj;
}

/** Whom a skill hit in a round, in this order. */
export interface TargetOrder {
  readonly skillId: number;
  readonly roundIndex: number;
  readonly atkId: number;
  readonly svrTarSeq: number[];
  readonly clientTarSeq: number[];
}

/** The entry of a key, which is made on first use. */
export function entryOf<Entry>(entries: Map<string, Entry>, key: string, create: () => Entry): Entry {
  const entry = entries.get(key) ?? create();
  entries.set(key, entry);
  return entry;
}
