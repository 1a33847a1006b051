/*
 * Picks skills out of a fighter's `ISkillState` and keeps their cool-downs. The choice is written
 * to `nowSkillId`, which the rest of the fight reads; the lookups leave the state as it is. A
 * skill counts as ready once its cool-down is at 0 or below, so `coolSkillCd` has to run for a
 * used skill to come back.
 */
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../../Comps/FighterComp';
import type { IFighterBaseData } from '../../../Comps/FighterData';
import type { ISkillState, ISkillStatusItem } from '../../../Comps/SkillState';
import { EAFCompType } from '../../../Const/CompType';
import { SkillType } from '../../../Const/skill-type';

type SkillsOfSides = readonly (readonly [side: number, skill: number])[];

/** Chooses the best skill that is ready and can be paid; without one the choice stays as it was. */
export function searchBestInitiSkill({ skillState, baseData }: FighterComp): ISkillStatusItem | undefined {
  let best: ISkillStatusItem | undefined;
  for (const item of skillState.skillStateItems) {
    // A skill without a cost counts as 0 and can be paid even with no power left.
    if (item.now_cd > 0 || (item.cost?.[1] ?? 0) > baseData.now_power) continue;
    // Only a better one replaces the best so far, so among equals the first in the list wins.
    if (!best || isBetter(item, best)) best = item;
  }
  if (best) skillState.nowSkillId = best.id;
  return best;
}

/**
 * Takes the normal skill without asking for cool-down or cost, and keeps the old choice if the
 * fighter has none.
 */
export function searchNormalSkill({ skillState }: FighterComp): ISkillStatusItem | undefined {
  const blow = blowOf(skillState);
  if (blow) skillState.nowSkillId = blow.id;
  return blow;
}

export function getNormalSkill(entity: IEntity): ISkillStatusItem | undefined {
  const state = entity[EAFCompType.Fighter]?.skillState;
  return state && blowOf(state);
}

export function getSkillById(
  state: ISkillState,
  id: number,
  isPassive = false,
): ISkillStatusItem | undefined {
  // Active and passive skills live in separate maps, so an id is found only with the right flag.
  const items = isPassive ? state.passiveSkillItemMap : state.initSkillItemMap;
  const item = items.get(id);
  if (!item) ELog.w(`【技能处理器】不存在技能:${id}`);
  return item;
}

export const isNormalSkill = (id: number, state: ISkillState): boolean =>
  state.initSkillItemMap.get(id)?.skill_type === SkillType.Normal;

/** The next cast of a skill shows in its first way. */
export function resetActIndex(state: ISkillState, id: number): void {
  const item = state.initSkillItemMap.get(id);
  if (item) item.actIndex = 0;
}

/** Runs all cool-downs of a fighter down by so many ms. */
export function coolSkillCd(entity: IEntity, ms = 100): void {
  const state = entity[EAFCompType.Fighter]?.skillState;
  if (!state) return;
  // The last step may overshoot: 50 less 100 gives -50. Readers therefore have to test for `<= 0`,
  // not for 0.
  if (state.now_gcd > 0) state.now_gcd -= ms;
  for (const item of state.skillStateItems_passive) if (item.now_cd > 0) item.now_cd -= ms;
  for (const item of state.skillStateItems) if (item.now_cd > 0) item.now_cd -= ms;
}

/** Side 1 is the caster, any other the target. */
export const judgeSkillHave = (
  caster: IFighterBaseData,
  target: IFighterBaseData,
  skills: SkillsOfSides,
): boolean => skills.length > 0 && skills.every(([side, id]) => has(side === 1 ? caster : target, id));

/**
 * Not the opposite of `judgeSkillHave`: an empty list is false in both, and so is a list of which
 * just some are there.
 */
export const judgeSkillNotHave = (
  caster: IFighterBaseData,
  target: IFighterBaseData,
  skills: SkillsOfSides,
): boolean => skills.length > 0 && !skills.some(([side, id]) => has(side === 1 ? caster : target, id));

const blowOf = ({ skillStateItems }: ISkillState): ISkillStatusItem | undefined =>
  skillStateItems.find(({ skill_type }) => skill_type === SkillType.Normal);

const has = ({ skillIds }: IFighterBaseData, id: number): boolean => skillIds.includes(id);

/** By priority, then cool-down, then cost, when both have one. */
function isBetter(item: ISkillStatusItem, best: ISkillStatusItem): boolean {
  if (item.priority !== best.priority) return item.priority > best.priority;
  if (item.cd !== best.cd) return item.cd > best.cd;
  // If one of the two has no cost, neither is better, and the earlier in the list stays. The order
  // of the skills can thus decide the choice.
  return Boolean(item.cost && best.cost && item.cost[1] > best.cost[1]);
}
