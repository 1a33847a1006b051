import { RoleInfoComp } from '#src/Bus/Battle/ECS/Comps/RoleInfoComp';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { WarRes } from '#src/Const/warResults';
import { energy, hp, nowHp } from '../../content/tables/kit/attributes';
import type { Member } from '../common/squad';
import { type Fight, type Report, writeReport } from './writeReport';

/** What a floor has left of a hero: shares of his whole health, and his energy. */
export interface Wounds {
  life: number;
  energy: number;
}

/** Of each hero, by his id; who isn't in it is as new. */
export type Wounded = Record<string, Wounds>;

export interface FloorFight {
  readonly report: Report;
  readonly isWon: boolean;
  /** How the squad comes out of it. */
  readonly wounded: Wounded;
  /** Fallen enemies by their ids, each as often as it fell. */
  readonly fallen: readonly number[];
}

/** Fights a floor out for a squad that brings what the last one has left of it. */
export function fightFloor(
  st: Lookups,
  fight: Omit<Fight, 'watch' | 'enemies'> & { readonly enemies: readonly number[] },
  before: Wounded = {},
): FloorFight {
  const wounded: Wounded = { ...before };
  let fallen: readonly number[] = [];
  const report = writeReport(st, {
    ...fight,
    heroes: fight.heroes.map((member) => withWounds(member, before[member.hero.id])),
    watch(fighters) {
      const all = [...fighters.values()];
      for (const entity of all) {
        const fighter = entity[EAFCompType.Fighter];
        const id = RoleInfoComp.getHeroId(entity);
        if (!id || fighter?.campType !== 1) continue;
        const { now_hp, hp, now_power } = fighter.baseData;
        wounded[id] = { life: fighter.isDead ? 0 : Math.max(0, now_hp / hp), energy: now_power };
      }
      fallen = all.flatMap((entity) => {
        const fighter = entity[EAFCompType.Fighter];
        return fighter?.campType === 2 && fighter.isDead ? (RoleInfoComp.getHeroId(entity) ?? []) : [];
      });
    },
  });
  return { report, isWon: report.war_res === WarRes.won, wounded, fallen };
}

function withWounds(member: Member, wounds: Wounds | undefined): Member {
  if (!wounds) return member;
  const all = member.attributes.get(hp) ?? 0;
  const left = wounds.life > 0 ? Math.max(1, Math.round(all * wounds.life)) : 0;
  return {
    ...member,
    attributes: new Map([...member.attributes, [nowHp, left], [energy, Math.round(wounds.energy)]]),
  };
}
