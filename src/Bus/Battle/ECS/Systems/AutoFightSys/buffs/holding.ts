/*
 * Keeps the buffs that fighters hold: puts them on, merges repeated ones, runs their time and
 * removes them. The buffs themselves live in buffMap, while lists by overlay type, gain type and
 * class, and the one for immunity, hold only ids; both sides have to change together. A new buff
 * passes the immunity check, then either merges with the held one or displaces others and is
 * entered, and only then works. Time is kept in ms, although rows give seconds.
 */
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { removeEleFromArr } from '#src/Torv/TorvCore/utils/lists';
import type { IBuffState, IBuffStateItem, ISkillBuffInfo } from '../../../Comps/SkillState';
import { BuffFuncType, OverlayType } from '../../../Const/buff-types';
import { EAFCompType } from '../../../Const/CompType';
import { getBuffData, getBuffDurationAddRateAndExtraOverlayer } from './buffItem';
import { buffLog, named } from './buffLog';
import { effectiveBuffAtt, rollBackAtt } from './effect';

const { Fighter } = EAFCompType;

/** Puts a buff on somebody, or adds to the one of that id; false when it is refused. */
export function addBuff(
  caster: IEntity,
  target: IEntity,
  info: ISkillBuffInfo,
  fighters: readonly IEntity[],
): boolean {
  const [own, its] = [caster[Fighter], target[Fighter]];
  const buff = own && getBuffData(info, caster, own);
  if (!its || !buff) return false;
  const { buffMap, immunityAbleArr } = its.buffState;
  // A held buff wards off new ones whose gain type equals its immunity_able.
  const refuses = (id: number) => buffMap.get(id)?.immunity_able === buff.gain_type;
  if (immunityAbleArr.some(refuses)) return false;
  const bonus = getBuffDurationAddRateAndExtraOverlayer(buff, own.baseData);
  if (buff.duration) buff.nowTime = buff.duration * bonus.durAddRate * 1000;
  const held = buffMap.get(buff.id);
  // A row without layers gets 0, so the caster's bonus alone never permits a second layer.
  const mostLayers = buff.layers === undefined ? 0 : buff.layers + bonus.extraLayerCount;
  // Returns before displace, so a repeated buff removes no others.
  if (held) return merge(held, buff, mostLayers, target, fighters);
  displace(buff, its.buffState, target);
  // what it has displaced may have changed the caster himself
  if (caster === target) buff.atkAttData = { ...own.baseData };
  index(buff, its.buffState);
  // Entered before it works, because its effect may set off other buffs, and removeBuff has to
  // find it here.
  buffMap.set(buff.id, buff);
  buffLog.i(`添加buff:${named(buff)}`);
  host.show.buff(target, buff, true);
  if (buff.function_type === BuffFuncType.oneTime) {
    effectiveBuffAtt(buff, target, fighters);
    // Undoes the change as well if the row has back_able; without it the change stays.
    removeBuff(buff.id, target);
  } else if (buff.function_type === BuffFuncType.intervalTime && (buff.first_able || !buff.interval)) {
    effectiveBuffAtt(buff, target, fighters);
  }
  return true;
}

export function removeBuff(id: number, holder: IEntity): void {
  const state = holder[Fighter]?.buffState;
  const buff = state?.buffMap.get(id);
  if (!state || !buff) {
    buffLog.w(`【Buff处理】要移除的buff不存在:${id}`);
    return;
  }
  for (const list of listsOf(buff, state)) removeEleFromArr(list, id);
  removeEleFromArr(state.immunityAbleArr, id);
  // Without back_able the attributes and skill fields stay as the buff has left them.
  if (buff.back_able) rollBackAtt(buff, holder);
  state.buffMap.delete(id);
  buffLog.i(`【Buff处理】移除buff${id}`, buff);
  host.show.buff(holder, buff, false);
}

/** Ends the buffs that don't outlive their holder. */
export function onEntityDead(entity: IEntity): void {
  // Goes through a copy, because removeBuff deletes from the map meanwhile.
  for (const { id, death_able } of [...buffsOf(entity)]) {
    if (!death_able) continue;
    buffLog.i(`【Buff处理】死亡移除buff：${id}`);
    removeBuff(id, entity);
  }
}

/** Runs the buffs of somebody on by so many ms. Those of the dead run out, and do nothing. */
export function dealBuffTime(entity: IEntity, fighters: readonly IEntity[], ms = 100): void {
  const fighter = entity[Fighter];
  const buffMap = fighter?.buffState.buffMap;
  if (!buffMap || buffMap.size === 0) return;
  const ended: number[] = [];
  // The copy also means that a buff put on during this round starts to run in the next one.
  for (const buff of [...buffMap.values()]) {
    // one may have ended another
    if (buff.function_type !== BuffFuncType.intervalTime || buffMap.get(buff.id) !== buff) continue;
    // The interval comes before the duration, so a buff of 6 s that works every 2 s still works at
    // 6 s.
    if (buff.interval) {
      buff.nowInterval -= ms;
      if (buff.nowInterval <= 0) {
        if (!fighter.isDead) effectiveBuffAtt(buff, entity, fighters);
        // Starts from the full interval, and what went past 0 is dropped: with steps of 300 ms an
        // interval of 1 s comes round every 1200 ms.
        buff.nowInterval = buff.interval * 1000;
      }
    }
    // A duration of -1 never runs out, nor does a buff whose time was 0 from the start.
    if (buff.duration === -1 || buff.nowTime <= 0) continue;
    buff.nowTime -= ms;
    if (buff.nowTime <= 0) ended.push(buff.id);
  }
  for (const id of ended) removeBuff(id, entity);
}

/** A second buff of one id. */
function merge(
  held: IBuffStateItem,
  buff: IBuffStateItem,
  mostLayers: number,
  holder: IEntity,
  fighters: readonly IEntity[],
): boolean {
  // One-time buffs leave as soon as they have worked, so this is met only when the same one is put
  // on again while it is working.
  if (buff.function_type === BuffFuncType.oneTime) {
    buffLog.w(`已有同一id的实时类buff:${buff.id}`);
    return false;
  }
  // An overlay type not listed here leaves the held buff as it is, yet counts as accepted.
  switch (buff.overlay_type) {
    case OverlayType.NONE:
      buffLog.e(`已有同一id的计时类buff:${buff.id},但叠加类型为空`);
      return false;
    case OverlayType.overlayLayer:
      // At the most layers no more is added, but the time is renewed all the same.
      if (held.nowOverlayCont < mostLayers) addLayer(held, buff, holder, fighters);
      held.nowTime = buff.nowTime;
      break;
    case OverlayType.overlayLayerTime:
      buffLog.i(`叠加buff时间:${named(held)}`);
      // The new attributes count from the next time the buff works; what it has already changed is
      // not recalculated.
      held.atkAttData = buff.atkAttData;
      held.nowTime += buff.nowTime;
      break;
    case OverlayType.replace:
      buffLog.i(`替换buff:${named(held)}`);
      held.atkAttData = buff.atkAttData;
      held.nowTime = buff.nowTime;
      break;
  }
  return true;
}

function addLayer(
  held: IBuffStateItem,
  { atkAttData }: IBuffStateItem,
  holder: IEntity,
  fighters: readonly IEntity[],
): void {
  buffLog.i(`叠加buff层数:${named(held)}`);
  held.atkAttData = atkAttData;
  held.nowOverlayCont++;
  // The whole amount is taken back and applied anew with the higher count: 100 goes to 0 and then
  // to 200. With an interval, earlier repetitions stay and the new count shows when it next works.
  if (!held.interval) {
    rollBackAtt(held, holder);
    effectiveBuffAtt(held, holder, fighters);
  } else if (held.first_able) {
    effectiveBuffAtt(held, holder, fighters);
  }
}

/** Takes away what doesn't stay beside a new buff. */
function displace(buff: IBuffStateItem, state: IBuffState, holder: IEntity): void {
  const { sort_id = 0, priority = 0, remove_id, remove_gain_type = [], remove_sort_id = 0 } = buff;
  // Finds the first in order of arrival that doesn't rank higher, and only that one gives way.
  // Equal priority is enough, and a missing one counts as 0.
  const rival = state.sortTypeMap.get(sort_id)?.find((id) => {
    const held = state.buffMap.get(id);
    if (!held) buffLog.w(`分类id字典里有buff:${id},但buff字典里没有`);
    return held && (held.priority ?? 0) <= priority;
  });
  if (rival) removeBuff(rival, holder);
  // Gathers the ids in a new array, because removeBuff shortens the very lists they come from. An
  // id gathered twice is harmless: the second removal finds nothing and returns.
  const unwanted = [
    ...(remove_id ? [remove_id] : []),
    ...remove_gain_type.flatMap((type) => state.gainTypeMap.get(type) ?? []),
    ...(state.sortTypeMap.get(remove_sort_id) ?? []),
  ];
  for (const id of unwanted) removeBuff(id, holder);
}

/**
 * The counterpart of the clean-up in removeBuff. Both take their lists from listsOf, so the buff's
 * three keys must not change while it is held.
 */
function index(buff: IBuffStateItem, state: IBuffState): void {
  for (const list of listsOf(buff, state)) list.push(buff.id);
  if (buff.immunity_able) state.immunityAbleArr.push(buff.id);
}

/** The lists in which a buff stands. */
function listsOf({ overlay_type, gain_type, sort_id }: IBuffStateItem, state: IBuffState): number[][] {
  // A missing list is created and stored at once, so that a push reaches the map. A key of 0 or
  // none gives no list, and such a buff can't be found by that key.
  const listOf = (lists: Map<number, number[]>, key: number | undefined): number[][] => {
    if (!key) return [];
    const list = lists.get(key) ?? [];
    lists.set(key, list);
    return [list];
  };
  return [
    ...listOf(state.overlayTypeMap, overlay_type),
    ...listOf(state.gainTypeMap, gain_type),
    ...listOf(state.sortTypeMap, sort_id),
  ];
}

/**
 * Reads the live map, so whoever removes buffs on the way has to copy it first.
 */
const buffsOf = (entity: IEntity): Iterable<IBuffStateItem> =>
  entity[Fighter]?.buffState.buffMap.values() ?? [];
