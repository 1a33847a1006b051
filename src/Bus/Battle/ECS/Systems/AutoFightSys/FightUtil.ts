/*
 * Does the arithmetic that turns a raw damage into what a fighter suffers: a multiplier from the
 * damage types, a scaling by suppression, and a split between shield and health. The methods keep
 * no state and change none of their arguments, so the caller writes the results back. Buffs use
 * them in that order, and there a damage is a negative number, which decides the way the floors
 * round.
 */
import type { AttrKey } from '#src/Const/RoleAttrMap';
import type { IFighterBaseData } from '../../Comps/FighterData';
import type { SuppressData } from '../../Comps/SkillState';
import { HurtType } from '../../Const/HurtType';

/** What suppression asks of a fighter. */
export interface SuppressSide {
  readonly suppressData: SuppressData | undefined;
  readonly lvl: number;
  readonly fightPower: number;
}

/**
 * The first key is read from the caster, the second from the target.
 */
type Rates = readonly [raises: AttrKey, lowers: AttrKey];

const rates: Readonly<Record<number, Rates | undefined>> = {
  [HurtType.Far]: ['far_hurt_add_rate', 'far_mininjury_rate'],
  [HurtType.Near]: ['near_hurt_add_rate', 'near_mininjury_rate'],
  [HurtType.Fire]: ['flame_hurt_add_rate', 'flame_mininjury_rate'],
  [HurtType.Frost]: ['frost_hurt_add_rate', 'frost_mininjury_rate'],
  [HurtType.Poison]: ['poison_hurt_add_rate', 'poison_mininjury_rate'],
  [HurtType.Single]: ['single_hurt_add_rate', 'single_mininjury_rate'],
  [HurtType.Group]: ['group_hurt_add_rate', 'group_mininjury_rate'],
  [HurtType.Persistence]: ['continue_hurt_add_rate', 'continue_mininjury_rate'],
  [HurtType.Physics]: ['physics_hurt_add_rate', 'physics_mininjury_rate'],
  [HurtType.Magic]: ['magic_hurt_add_rate', 'magic_mininjury_rate'],
  [HurtType.Bleed]: ['bleed_hurt_add_rate', 'bleed_hurt_mininjury_rate'],
};
const negative: readonly number[] = [HurtType.Fire, HurtType.Frost, HurtType.Poison, HurtType.Bleed];

/**
 * Rates count in ten-thousandths: 2000 means 0.2.
 */
const whole = 10_000;
const million = 1_000_000;
/** What is left at least of a hit on a monster that suppresses. */
const leastShare = 0.01;

/** What changes damage once it is known. */
export class FightUtil {
  /** A monster strikes those harder who lack level or power, and they hardly scratch it. */
  static caculSuppressHurt(caster: SuppressSide, target: SuppressSide, hurt: number): number {
    // A suppressing caster decides alone, even if the target suppresses too. Lacks of 0.3 in level
    // and 0 in power turn -100 into -130.
    if (caster.suppressData) {
      const [level, power] = lacks(caster.suppressData, target);
      return Math.floor(hurt * (1 + level) * (1 + power));
    }
    if (!target.suppressData) return Math.floor(hurt);
    const [level, power] = lacks(target.suppressData, caster);
    // Each factor has its own lower bound, so a target far ahead in both leaves 0.01 × 0.01 of the
    // hit. The floor then still makes -1 of a tiny negative damage.
    return Math.floor(hurt * Math.max(leastShare, 1 - level) * Math.max(leastShare, 1 - power));
  }

  /** By how much a damage of these types is multiplied. */
  static hurtAddSubRateCal(
    types: readonly number[] = [],
    caster: IFighterBaseData,
    target: IFighterBaseData,
  ): number {
    let add = 1 + caster.all_hurt_add_rate / whole;
    let sub = 1 - target.all_hurt_drop_rate / whole;
    for (const type of types) {
      const { hurtAddRate, hurtSubRate } = FightUtil.getHurtAddRateByType(type, caster, target);
      add *= hurtAddRate;
      sub *= hurtSubRate;
    }
    // The rates for negative damage count once, however many of the types are negative.
    if (types.some((type) => negative.includes(type))) {
      add *= 1 + caster.negative_hurt_add_rate / whole;
      sub *= 1 - target.negative_hurt_mininjury_rate / whole;
    }
    return add * sub;
  }

  static getHurtAddRateByType(type: number, caster: IFighterBaseData, target: IFighterBaseData) {
    if (type === HurtType.Cure) {
      return { hurtAddRate: 1 + (caster.cure_markup_rate + target.rec_cure_rate) / whole, hurtSubRate: 1 };
    }
    // A type without a row gives a factor of 1 on both sides.
    const [raises, lowers] = rates[type] ?? [];
    return {
      hurtAddRate: raises ? 1 + caster[raises] / whole : 1,
      hurtSubRate: lowers ? 1 - target[lowers] / whole : 1,
    };
  }

  /** Splits a damage between shield and health; both parts are below 0, or 0. */
  static getHurtAndHurtShield(
    hurt: number,
    { shield, shield_rate }: IFighterBaseData,
  ): { hurt: number; hurtShield: number } {
    if (hurt >= 0 || shield <= 0) return { hurt, hurtShield: 0 };
    // With a hurt of -100, a shield of 30 and a shield_rate of 5000, the shield's share is -50. It
    // covers only 30 of that, so health takes -50 and the other -20, which makes -70.
    const taken = Math.floor((hurt * Math.min(shield_rate, whole)) / whole);
    return { hurt: hurt - taken + Math.min(0, shield + taken), hurtShield: taken };
  }
}

/**
 * Being ahead counts as 0, so it never turns a factor round. A gap of 3 levels with a lvlCoe of
 * 100,000 gives 0.3.
 */
function lacks(
  data: SuppressData,
  { lvl, fightPower }: SuppressSide,
): readonly [level: number, power: number] {
  return [
    (Math.max(0, data.lvl - lvl) * data.lvlCoe) / million,
    (Math.max(0, data.power - fightPower) * data.powerCoe) / million,
  ];
}
