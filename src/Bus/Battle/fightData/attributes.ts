import { type AttrKey, attrIdOf, attrKeyOf } from '#src/Const/RoleAttrMap';
import { type AttObj, fullAttributes, type IFighterBaseData } from '../ECS/Comps/FighterData';
import type { AttrPairs } from '../ECS/Comps/SkillState';
import { host } from '../rules/FightHost';

/** What a fighter was lent, by attribute. */
export type TmpAtt = ReadonlyMap<AttrKey, number>;

const whole = 10_000;
const hasFloor = (id: number): boolean => Boolean(host.st.getRoleSumAttr(id)?.zeor_judge);

/** Attributes of a message by name. */
export function attList2AttObj(
  list: readonly { readonly att_id: number; readonly att_value: number }[],
): AttObj {
  const values: Partial<Record<AttrKey, number>> = {};
  for (const { att_id, att_value } of list) {
    const key = attrKeyOf(att_id);
    if (key) values[key] = att_value;
  }
  return values;
}

/** What every fighter starts from, with the pairs added. */
export function analyzeClassAttribute(pairs: AttrPairs): Record<AttrKey, number> {
  const values = fullAttributes({});
  for (const { id, initial = 0 } of host.st.getAttribute().values()) {
    const key = attrKeyOf(id);
    if (key) values[key] = initial;
  }
  for (const [id, more] of pairs) {
    const key = attrKeyOf(id);
    if (key) values[key] += more;
  }
  return values;
}

/** Adds pairs one by one; some attributes don't stay below 0. */
export function sumFightAtt(data: Record<AttrKey, number>, pairs: AttrPairs = []): void {
  for (const [id, more] of pairs) {
    const key = attrKeyOf(id);
    if (!key) continue;
    data[key] += more;
    if (data[key] < 0 && hasFloor(id)) data[key] = 0;
  }
}

/** Health, attack and defence as they follow from base, growth and rate. */
export const derived = {
  hp: (data: Readonly<IFighterBaseData>): number =>
    ((data.base_hp + data.grow_hp * data.lvl) * (whole + data.hp_add_rate)) / whole,
  attack: (data: Readonly<IFighterBaseData>): number =>
    Math.floor(((data.base_attack + data.grow_attack * data.lvl) * (whole + data.attack_add_rate)) / whole),
  defendse: (data: Readonly<IFighterBaseData>): number =>
    Math.floor(
      ((data.base_defense + data.grow_defense * data.lvl) * (whole + data.defense_add_rate)) / whole,
    ),
};

/** Changes an attribute in a fight, and what follows from it. More `hp` is a higher limit. */
export function changeAttValue(data: IFighterBaseData, key: AttrKey, more = 0): void {
  if (key === 'hp') {
    setBaseDataHp(data, data.hp + more);
    return;
  }
  data[key] += more;
  if (key === 'hp_add_rate') setBaseDataHp(data, derived.hp(data));
  else if (key === 'attack_add_rate') data.attack = derived.attack(data);
  else if (key === 'defense_add_rate') data.defendse = derived.defendse(data);
  else if (Number.isNaN(data[key]) && hasFloor(attrIdOf(key) ?? 0)) data[key] = 0;
}

/** The living keep their share of the most health, and at least 1. */
export function setBaseDataHp(data: IFighterBaseData, most: number): void {
  const hp = Math.max(1, most || 0);
  const before = data.hp;
  data.hp = Math.floor(hp);
  if (data.now_hp <= 0) return;
  const now = (data.now_hp * hp) / before;
  // an unkillable boss has the largest number there is
  data.now_hp = Math.max(1, Math.floor(Number.isFinite(now) ? now : data.now_hp * (hp / before)));
}

/** Lends attributes, until `rollbackTmpAtt` takes them back. */
export function addTmpAtt(data: IFighterBaseData, pairs: AttrPairs | undefined): TmpAtt | undefined {
  if (!pairs) return undefined;
  const lent = new Map<AttrKey, number>();
  for (const [id, more] of pairs) {
    const key = attrKeyOf(id);
    if (!key) continue;
    changeAttValue(data, key, more);
    lent.set(key, (lent.get(key) ?? 0) + more);
  }
  return lent;
}

export function rollbackTmpAtt(data: IFighterBaseData, lent: TmpAtt | undefined): void {
  for (const [key, more] of lent ?? []) changeAttValue(data, key, -more);
}
