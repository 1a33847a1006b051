/*
 * Carries out a fighter's decisions immediately by handing them to `SkillProcceser`, with no
 * movement at all. Fighters without a `Fighter` component and hits of unknown skills are passed
 * over silently. The calls share the `living` list given at the start, which isn't filtered again
 * here, so whoever dies meanwhile is still in it.
 */
import type { SpecialEfConfig } from '#src/Bus/Battle/rules/SpecialEfConfig';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '#src/Torv/TorvCore/ECS/ECSWorld';
import { EAFCompType } from '../../../Const/CompType';
import { SkillProcceser } from '../SkillProcceser';
import type { Acts } from './decide';

const { Fighter } = EAFCompType;

/** Has fighters do at once what they decide. */
export function atOnce(living: readonly IEntity[], world: ECSWorld, budget?: SpecialEfConfig): Acts {
  return {
    passives(entity, passives) {
      const fighter = entity[Fighter];
      if (fighter) {
        SkillProcceser.releasePassiveSkill(fighter.skillState, passives, fighter, entity, undefined, living);
      }
    },
    walk() {},
    cast(entity) {
      const fighter = entity[Fighter];
      if (fighter)
        SkillProcceser.releaseSkill(fighter.skillState, fighter, entity, living, world, false, budget);
    },
    hit(entity, { skillId, tarIds }) {
      const skill = entity[Fighter]?.skillState.initSkillItemMap.get(skillId);
      if (skill) SkillProcceser.onHitCalculate(entity, skill, tarIds, world, living);
    },
  };
}
