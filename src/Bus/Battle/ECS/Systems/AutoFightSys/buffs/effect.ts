/*
 * Works out what a buff does to its holder, applies it, and takes it back. The amount comes from
 * the caster's attributes as stored in the buff and from the holder's present ones. Harm and cures
 * go to health and stay; other changes go to attributes, energy or states and are summed in
 * addedAttValue, which is what the rollback subtracts. A change that bypasses this sum would
 * outlast its buff.
 */
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { host } from '#src/Bus/Battle/rules/FightHost';
import { attrKeyOf } from '#src/Const/RoleAttrMap';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { FighterComp } from '../../../Comps/FighterComp';
import type { IFighterBaseData } from '../../../Comps/FighterData';
import { FighterUtil } from '../../../Comps/FighterUtil';
import { RoleInfoComp } from '../../../Comps/RoleInfoComp';
import { ROLE_STATE, RoleStateComp } from '../../../Comps/RoleStateComp';
import type { IBuffStateItem } from '../../../Comps/SkillState';
import { GainType } from '../../../Const/buff-types';
import { EAFCompType } from '../../../Const/CompType';
import { MovementSystem } from '../../MovementSystem';
import { FightLogUtil } from '../FightLogUtil';
import { FightUtil } from '../FightUtil';
import { buffLog, named } from './buffLog';
import { restoreSkills, setSkills } from './skillFields';

const { Fighter, RoleState, MotionCtrl } = EAFCompType;
/**
 * Energy goes through changeNowPower both ways, since it has bounds that a plain addition would
 * not respect.
 */
const energyNow = 11008;
const whole = 10_000;
const states: readonly number[] = Object.values(ROLE_STATE);
const isState = (id: number): id is ROLE_STATE => id >= ROLE_STATE.FIGHT && states.includes(id);
const changesHealth = ({ gain_type }: IBuffStateItem): boolean =>
  gain_type === GainType.hurt || gain_type === GainType.cure;

/** Lets a buff work once. */
export function effectiveBuffAtt(buff: IBuffStateItem, holder: IEntity, fighters: readonly IEntity[]): void {
  const fighter = holder[Fighter];
  if (!fighter) return;
  buffLog.i(`【Buff处理】处理buff生效,${named(buff)}`);
  // Stands before the check for an attribute, because a buff may change nothing but skills.
  setSkills(buff, fighter);
  const { attribute_id, num } = buff;
  if (attribute_id && num !== undefined) {
    // The caster's side is the copy in the buff, so what happens to him afterwards doesn't alter
    // it until a merge hands over a newer copy.
    const { value, isCrit } = calculBuffEffectValue(buff, buff.atkAttData, fighter.baseData);
    buff.nowAddAttValue = value;
    if (changesHealth(buff)) changeHealth(buff, holder, fighter, value, isCrit, fighters);
    else changeAttribute(buff, holder, fighter, attribute_id, value);
    buffLog.i(`【Buff处理】${named(buff)},单位:${holder.id},属性:${attribute_id},改变:${value}`);
  }
  if (FightLogUtil.openLog) FightLogUtil.clientBuffLog(buff, fighter);
}

/** Takes back what a buff has changed, with all its repetitions. */
export function rollBackAtt(buff: IBuffStateItem, holder: IEntity): void {
  const fighter = holder[Fighter];
  if (!fighter) return;
  buffLog.i(`【Buff处理】回滚Buff属性:${named(buff)}`);
  restoreSkills(buff, fighter);
  const { attribute_id = 0, addedAttValue } = buff;
  const key = attrKeyOf(attribute_id);
  // A buff that has not worked yet has a sum of 0 and nothing to undo. Harm and cures are not
  // undone at all.
  if (!key || !addedAttValue || changesHealth(buff)) return;
  const { baseData } = fighter;
  if (attribute_id === energyNow) FighterComp.changeNowPower(holder, -addedAttValue);
  else FightDataUtil.changeAttValue(baseData, key, -addedAttValue);
  // part of a shield may be used up
  baseData.shield = Math.max(0, baseData.shield);
  // A new layer rolls the buff back and lets it work again, so the sum has to start from 0;
  // otherwise the old amount would be taken back twice.
  buff.addedAttValue = 0;
  if (isState(attribute_id)) RoleStateComp.removeEntityState(holder, attribute_id);
  else FighterComp.updateUIHpByAttKey(holder, baseData, key);
}

/** What a buff does once; a critical one draws. */
export function calculBuffEffectValue(
  buff: IBuffStateItem,
  caster: IFighterBaseData,
  holder: IFighterBaseData,
): { value: number; isCrit: boolean } {
  const { gain_type, num, tempAttArr, nowOverlayCont, atk_type, addValue } = buff;
  // A control effect returns the bare formula: no layers, no added value, no critical draw.
  if (gain_type === GainType.ctrl) {
    return { value: FightDataUtil.getFormulaValue(caster, holder, num), isCrit: false };
  }
  // The loan changes the stored attributes themselves. It has to be returned before leaving, or
  // each repetition would start from a higher value.
  const lent = FightDataUtil.addTmpAtt(caster, tempAttArr);
  let value = FightDataUtil.getFormulaValue(caster, holder, num) * nowOverlayCont;
  if (gain_type === GainType.cure) {
    value *= (1 + caster.cure_markup_rate / whole) * (1 + holder.rec_cure_rate / whole);
  } else if (gain_type === GainType.hurt && atk_type?.length) {
    // Harm without any attack type skips this call, and with it the general rates for all damage.
    value *= FightUtil.hurtAddSubRateCal(atk_type, caster, holder);
  }
  // The order matters: a buff that can't be critical must not draw, or it would shift the sequence
  // of later draws. With violent at 3000 and a resistance of 1000, draws up to 2000 are critical.
  const isCrit =
    Boolean(buff.crit_able) &&
    host.random.seededRandomInt(1, whole) <= caster.violent - holder.violent_resist_rate;
  if (isCrit) value += (value * caster.violent_add_rate) / whole;
  FightDataUtil.rollbackTmpAtt(caster, lent);
  // The floor goes downwards, so harm of -10.5 becomes -11 and a cure of 10.5 becomes 10.
  return { value: Math.floor(value + addValue), isCrit };
}

function changeAttribute(
  buff: IBuffStateItem,
  holder: IEntity,
  { baseData }: FighterComp,
  id: number,
  value: number,
): void {
  if (id === energyNow) {
    const before = baseData.now_power;
    // The gain is measured, not assumed: at 90 of 100 an offer of 20 counts as 10.
    FighterComp.changeNowPower(holder, value);
    // what had no room can't be taken back
    buff.addedAttValue += baseData.now_power - before;
    return;
  }
  buff.addedAttValue += value;
  const key = attrKeyOf(id);
  if (key) {
    FightDataUtil.changeAttValue(baseData, key, value);
    FighterComp.updateUIHpByAttKey(holder, baseData, key);
  }
  if (!isState(id)) return;
  // For a state the sign decides: above 0 sets it, and 0 or less ends it.
  if (value > 0) RoleStateComp.setEntityStateType(holder, id, buff.eId);
  else RoleStateComp.removeEntityState(holder, id);
  // Asked only after the state has changed, so that it sees the effect of this very buff.
  if (holder[RoleState]?.unableMove) halt(holder);
}

/** Whoever can't move stands where he is; later he has to set out anew. */
function halt(entity: IEntity): void {
  MovementSystem.stopTarMove(entity);
  const ctrl = entity[MotionCtrl];
  if (ctrl) ctrl.lastTargetId = 0;
}

function changeHealth(
  buff: IBuffStateItem,
  holder: IEntity,
  { baseData, suppressData, fightPower }: FighterComp,
  value: number,
  isCrit: boolean,
  fighters: readonly IEntity[],
): void {
  const isCure = buff.gain_type === GainType.cure;
  const caster = {
    suppressData: buff.atkSuppressData,
    fightPower: buff.atkFightPower,
    lvl: buff.atkAttData.lvl,
  };
  // Suppression scales harm only; a cure arrives as calculated.
  const change = isCure
    ? value
    : FightUtil.caculSuppressHurt(caster, { suppressData, fightPower, lvl: baseData.lvl }, value);
  // Has to come before setHurt, since it reads the shield as it was before the hit.
  const split = FightUtil.getHurtAndHurtShield(change, baseData);
  FighterUtil.setHurt(split.hurt, split.hurtShield, holder, fighters);
  const info = { ...split, delayTime: 0, ...(isCrit && { hurtEffectType: 'B' }) };
  RoleInfoComp.setHurtInfos(holder, `buff_${buff.id}`, [info]);
  if (isCure) host.show.counted(buff.eId, 'heal', split.hurt);
}
