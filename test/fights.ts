import { AnimComp } from '../src/Bus/Battle/ECS/Comps/AnimComp';
import { FighterComp, FighterType } from '../src/Bus/Battle/ECS/Comps/FighterComp';
import { type AttObj, plainData } from '../src/Bus/Battle/ECS/Comps/FighterData';
import { getMotionComp } from '../src/Bus/Battle/ECS/Comps/MotionComp';
import { MotionCtrlComp } from '../src/Bus/Battle/ECS/Comps/MotionCtrlComp';
import { RoleInfoComp } from '../src/Bus/Battle/ECS/Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../src/Bus/Battle/ECS/Comps/RoleStateComp';
import { ROLE_TYPE } from '../src/Bus/Battle/ECS/Comps/ShownInfo';
import { TransformComp } from '../src/Bus/Battle/ECS/Comps/TransformComp';
import { FightDataUtil } from '../src/Bus/Battle/fightData/FightDataUtil';
import { type FightHost, type FightShow, setFightHost, unseen } from '../src/Bus/Battle/rules/FightHost';
import { ConfigTables } from '../src/Bus/Store/ConfigTables';
import { withLookups } from '../src/Bus/Store/Lookups';
import type { IEntity } from '../src/Torv/TorvCore/ECS/ECSCore';
import type { ECSWorld } from '../src/Torv/TorvCore/ECS/ECSWorld';
import { SeededRandom } from '../src/Torv/TorvCore/utils/MathUtil';

/** Gives the rules surroundings in which nothing is known but what a test tells. */
export function surround({
  show,
  ...known
}: Partial<Omit<FightHost, 'show'>> & { show?: Partial<FightShow> }): FightHost {
  const host: FightHost = {
    st: withLookups(new ConfigTables()),
    random: new SeededRandom(),
    show: { ...unseen, ...show },
    canMove: () => true,
    ground: () => undefined,
    hero: () => undefined,
    title: '',
    glow: () => undefined,
    ...known,
  };
  setFightHost(host);
  return host;
}

/** Somebody with some attributes and skills, each of them at level 1; passive ones come second. */
export function fighter(
  campType: number,
  attributes: AttObj,
  actives: readonly number[] = [],
  passives: readonly number[] = [],
): FighterComp {
  const entryOf = (cfg_skill_id: number) => ({ cfg_skill_id, lvl: 1, extra_hurt: 0 });
  return new FighterComp({
    fighterType: FighterType.Player,
    campType,
    deadCD: 5000,
    baseData: plainData(attributes),
    classType: 1,
    skillState: FightDataUtil.getSkillState(actives.map(entryOf), passives.map(entryOf)),
  });
}

/** Draws the middle of every range, but for the spread of damage: what has a chance of 5000 or more happens. */
export class Middling extends SeededRandom {
  spread = 10_000;
  draws = 0;

  override seededRandomInt(min: number, max: number): number {
    this.draws++;
    return min === 8000 ? this.spread : Math.floor((min + max) / 2);
  }
}

/** Puts a fighter into a world, ready to fight, with bars that nobody shows. */
export function enter(world: ECSWorld, comp: FighterComp, x = 0, y = 0, radius = 0.5): IEntity {
  const at = { x, y };
  const entity = world.addEntityToWorld([
    new TransformComp(at, 1, 0),
    new AnimComp('idle'),
    new RoleStateComp(ROLE_STATE.FIGHT),
    new RoleInfoComp(ROLE_TYPE.HERO, undefined, RoleInfoComp.getFighterUIInfo(comp)),
    getMotionComp(3, radius),
    new MotionCtrlComp(at, 0),
    comp,
  ]);
  if (!entity) throw new Error('nobody');
  return entity;
}
