import type { Lookups } from '#src/Bus/Store/Lookups';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { IBuffStateItem, ISkillStatusItem } from '../ECS/Comps/SkillState';
import type { SpecialEfConfig } from './SpecialEfConfig';

/** What the rules tell those who watch; no answer changes a number. The server's does nothing. */
export interface FightShow {
  /** A figure begins a clip for which it has a sound or an effect: "run", "dead", its idle one. */
  clip(figure: IEntity, name: string): void;
  /** A skill is cast: clip, sound, name, stunts and effects. The result names the effects that a death ends. */
  cast(
    caster: IEntity,
    skill: ISkillStatusItem,
    targets: readonly IEntity[],
    budget?: SpecialEfConfig,
  ): readonly number[];
  stopCast(effects: readonly number[]): void;
  /** A fighter leaves for another place at once, or has come there. */
  flash(fighter: IEntity, skill: ISkillStatusItem, when: 'before' | 'after'): void;
  buff(holder: IEntity, buff: IBuffStateItem, isHeld: boolean): void;
  /** Enemies that died; each is told of once. */
  fallen(enemies: readonly IEntity[]): void;
  /** Damage dealt, damage borne, health given, by entity. */
  counted(fighter: number, kind: 'hurt' | 'bear' | 'heal', value: number): void;
}

/** What is known of an own hero besides what messages of fights tell. */
export interface KnownHero {
  readonly name: string;
  readonly lvl: number;
  readonly power: number;
  readonly geneUnlockId?: string;
  readonly wingId?: number;
  readonly petId?: number;
}

/** What the rules need from whoever runs them. */
export interface FightHost {
  readonly st: Lookups;
  readonly random: SeededRandom;
  readonly show: FightShow;
  /** Whether somebody may stand there. */
  canMove(at: Readonly<IPos>, mapId: number): boolean;
  /** Height of the ground, for jumps; nothing where it isn't known. */
  ground(at: Readonly<IPos>, mapId: number): number | undefined;
  /** Nothing for a hero that the player doesn't have. */
  hero(hid: number): KnownHero | undefined;
  /** Picture of the title that the player wears. */
  readonly title: string;
  /** How the genes of another player's hero glow. */
  glow(classId: number, talentLv: number): string | undefined;
}

/** The surroundings of all rules. */
export let host: FightHost;

/** The client does so once, the server around each report. */
export function setFightHost(value: FightHost): void {
  host = value;
}

/** For those whom nobody watches. */
export const unseen: FightShow = {
  clip() {},
  cast: () => [],
  stopCast() {},
  flash() {},
  buff() {},
  fallen() {},
  counted() {},
};
