import { FighterComp, FighterType } from '../src/Bus/Battle/ECS/Comps/FighterComp';
import { type AttObj, plainData } from '../src/Bus/Battle/ECS/Comps/FighterData';
import { FightDataUtil } from '../src/Bus/Battle/FightDataUtil';
import { type FightHost, type FightShow, setFightHost, unseen } from '../src/Bus/Battle/FightHost';
import { Lookups } from '../src/Bus/Store/Lookups';
import { SeededRandom } from '../src/Torv/TorvCore/utils/MathUtil';

/** Gives the rules surroundings in which nothing is known but what a test tells. */
export function surround({
  show,
  ...known
}: Partial<Omit<FightHost, 'show'>> & { show?: Partial<FightShow> }): FightHost {
  const host: FightHost = {
    st: new Lookups(),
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
