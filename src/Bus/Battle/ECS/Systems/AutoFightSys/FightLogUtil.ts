/*
 * Collects what client and server worked out for the same hits and buffs, and prints the two side
 * by side. Both kinds of record name fighters by their numbers in the report, so they meet under
 * the same key in static caches. `beginRound` sets those numbers, the client's records gather
 * while a command plays, and `compare` adds the server's, prints and empties the caches. `takeLog`
 * goes the other way and turns the client's records into a log of the server's form.
 */
import type { Payload, vorlane_pt } from '#messages';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { host } from '#src/Bus/Battle/rules/FightHost';
import { type AttrKey, attrIdOf, attrKeyOf } from '#src/Const/RoleAttrMap';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { FighterComp } from '../../Comps/FighterComp';
import type { AttObj } from '../../Comps/FighterData';
import type { HurtInfo } from '../../Comps/RoleInfoComp';
import type { IBuffStateItem, ISkillBuffInfo, ISkillStatusItem } from '../../Comps/SkillState';
import { EAFCompType } from '../../Const/CompType';
import { print, printBuff, printOrder, printSkill, printTitle } from './log/print';
import {
  type BuffEntry,
  type BuffLog,
  entryOf,
  type SkillEntry,
  type SkillLog,
  type TargetOrder,
} from './log/records';

type Fighters = ReadonlyMap<number, IEntity>;

const refusal = '服务端战斗Log';
/**
 * Attributes printed along with each record. The comparison of whole fighters goes by the server's
 * list instead.
 */
const shown: readonly AttrKey[] = ['now_hp', 'hp', 'power', 'now_power'];

/** Sets what client and server worked out for a report side by side, while a developer has switched it on. */
export class FightLogUtil {
  /**
   * Read by `beginRound`, `endRound` and `compare`. The methods that record don't look at it.
   */
  static openLog = false;
  /** The round that is played, from 0. */
  static roundIndex = 0;
  /**
   * By buff, caster and holder. A later record with the same key replaces the earlier one of its
   * side.
   */
  private static readonly buffLogCache = new Map<string, BuffEntry>();
  /**
   * By skill, caster and target, without the round.
   */
  private static readonly skillLogCache = new Map<string, SkillEntry>();
  /**
   * By round, caster and skill. Targets are appended, so repeated hits on one target stay in the
   * list, unlike in the cache above.
   */
  private static readonly skillLogSeqCache = new Map<string, TargetOrder>();
  /** Numbers in the report, by entity. */
  private static numbers: ReadonlyMap<number, number> = new Map();

  /**
   * Handing over both fighters' `baseData` is what marks the record as the client's.
   */
  static clientSkillLog(
    { id: skill_id }: ISkillStatusItem,
    buffs: readonly ISkillBuffInfo[],
    { hurt }: HurtInfo,
    caster: FighterComp,
    target: FighterComp,
  ): void {
    const log = {
      skill_id,
      buff_ids: buffs.map(({ id }) => id),
      hurt,
      self_att: { wid: FightLogUtil.numberOf(caster.entityId) },
      tar_att: { wid: FightLogUtil.numberOf(target.entityId) },
    };
    FightLogUtil.setSkillLogInCache(log, caster.baseData, target.baseData);
  }

  /**
   * `eId` is the entity that the buff came from, and the holder is the one it acts on. Both are
   * turned into numbers of the report, or the key would not match the server's.
   */
  static clientBuffLog(
    { id, eId, attribute_id = 0, nowAddAttValue }: IBuffStateItem,
    holder: FighterComp,
  ): void {
    const log = {
      buff_id: id,
      atk_id: FightLogUtil.numberOf(eId),
      def_id: FightLogUtil.numberOf(holder.entityId),
      att_id: attribute_id,
      att_value: nowAddAttValue,
    };
    FightLogUtil.setBuffLogInCache(log, holder.baseData);
  }

  /**
   * A skill without a row is reported in red and kept out of the caches, so it doesn't turn up
   * again as a difference.
   */
  static svrSkillLog(log: SkillLog): void {
    if (host.st.getSkillItem(log.skill_id ?? 0)) FightLogUtil.setSkillLogInCache(log);
    else print(`没有这个技能:${log.skill_id}`, refusal, true);
  }

  static svrBuffLog(log: BuffLog): void {
    if (host.st.getBuffItem(log.buff_id ?? 0)) FightLogUtil.setBuffLogInCache(log);
    else print(`客户端配置表没有这个buff:${log.buff_id}`, refusal, true);
  }

  /**
   * Either list may be absent and then counts as empty.
   */
  static setSvrLogDataCache({ buff_logs = [], skill_logs = [] }: Payload<vorlane_pt.Pt_fight_log>): void {
    for (const log of buff_logs) FightLogUtil.svrBuffLog(log);
    for (const log of skill_logs) FightLogUtil.svrSkillLog(log);
  }

  /** A record with the fighters' attributes is the client's. */
  static setSkillLogInCache(log: SkillLog, own?: AttObj, its?: AttObj): void {
    const { skill_id: skillId = 0, self_att, tar_att } = log;
    const { roundIndex } = FightLogUtil;
    const [atkId = 0, target = 0] = [self_att?.wid, tar_att?.wid];
    // Whichever side comes first makes the entry, and the other fills in its own half. Skill 7 by
    // 1 on 3 has the key 7_1_3.
    const entry = entryOf(
      FightLogUtil.skillLogCache,
      `${skillId}_${atkId}_${target}`,
      (): SkillEntry => ({}),
    );
    // For round 0, caster 1 and skill 7 the key is 0_1_7. If the server hits 3 and 5 and the
    // client 3 and 6, this one order holds both lists.
    const order = entryOf(FightLogUtil.skillLogSeqCache, `${roundIndex}_${atkId}_${skillId}`, () => ({
      skillId,
      roundIndex,
      atkId,
      svrTarSeq: [],
      clientTarSeq: [],
    }));
    // Empty objects count as given too. The client's attributes are kept by reference, so a change
    // made to them before printing shows in the output; the server's are converted from its lists.
    if (own && its) {
      Object.assign(entry, { clientLog: log, clientSelfAttMap: own, clientTarAttMap: its });
      order.clientTarSeq.push(target);
    } else {
      Object.assign(entry, {
        svrLog: log,
        svrSelfAttMap: valuesOf(self_att),
        svrTarAttMap: valuesOf(tar_att),
      });
      order.svrTarSeq.push(target);
    }
  }

  static setBuffLogInCache(log: BuffLog, its?: AttObj): void {
    const key = `${log.buff_id}_${log.atk_id}_${log.def_id}`;
    const entry = entryOf(FightLogUtil.buffLogCache, key, (): BuffEntry => ({}));
    // One attribute object decides the side here, as a buff's record carries the holder's
    // attributes and not the caster's.
    if (its) Object.assign(entry, { clientLog: log, clientTarAttMap: its });
    else Object.assign(entry, { svrLog: log, svrTarAttMap: valuesOf(log.def_att) });
  }

  /** Prints both sides of all records since the last time. */
  static outputLogForCache(keys: readonly AttrKey[]): void {
    const { buffLogCache, skillLogSeqCache, skillLogCache } = FightLogUtil;
    printTitle('buff数据');
    for (const entry of buffLogCache.values()) printBuff(entry, keys);
    printTitle('技能顺序');
    for (const order of skillLogSeqCache.values()) printOrder(order);
    printTitle('技能数值');
    for (const entry of skillLogCache.values()) printSkill(entry, keys);
    // Otherwise the next command would print these records again.
    FightLogUtil.forget();
  }

  /** Prints each attribute in which a fighter differs from what the server has. */
  static compareClientAndSvrFihterAtt(
    fighters: readonly Payload<vorlane_pt.Pt_fighter_att_log>[],
    byNumber: Fighters,
  ): void {
    print('---------------前后端所有单位的属性比较------------开始--------');
    for (const { wid = 0, att_list = [] } of fighters) {
      // A number that no fighter has is logged as an error, and the loop below then runs over an
      // empty list.
      const data = byNumber.get(wid)?.[EAFCompType.Fighter]?.baseData;
      if (!data) ELog.e(`这个实体不存在:${wid}`);
      for (const { att_id = 0, att_value = 0 } of data ? att_list : []) {
        const key = attrKeyOf(att_id);
        // Attributes whose id has no key here are passed over, as are equal ones. A missing value
        // from the server counts as 0.
        if (!data || !key || data[key] === att_value) continue;
        const values = `,服务端的值:${att_value}\n,客户端的值:${data[key]}`;
        print(`属性不一致:单位:${wid}的属性:${key}\n${values}`, '', true);
      }
    }
    print('---------------前后端所有单位的属性比较------------结束--------');
  }

  static beginRound(round: number, byNumber: Fighters): void {
    if (!FightLogUtil.openLog) return;
    // Has to come before anything is recorded, since records take their round and numbers from
    // here. Rounds count from 0 but are printed from 1.
    FightLogUtil.setRound(round, byNumber);
    print(`---------战斗log---------第${round + 1}回合---------开始---------`);
  }

  static endRound(round: number): void {
    if (FightLogUtil.openLog) print(`---------战斗log---------第${round + 1}回合---------结束---------`);
  }

  /** After each command. */
  static compare(log: vorlane_pt.Pt_fight_log | null, byNumber: Fighters): void {
    // Without a server's log nothing is printed or emptied, so the client's records wait for the
    // next comparison.
    if (!FightLogUtil.openLog || !log) return;
    // The server's half must be in before the output, or each record would look like the client's
    // alone.
    FightLogUtil.setSvrLogDataCache(log);
    FightLogUtil.outputLogForCache(shown);
    FightLogUtil.compareClientAndSvrFihterAtt(log.fighter_att, byNumber);
  }

  /** Records name fighters by their numbers in the report. */
  static setRound(round: number, byNumber: Fighters): void {
    FightLogUtil.roundIndex = round;
    // Turns the map round: number 1 for the entity with id 4 becomes 4 → 1.
    FightLogUtil.numbers = new Map(Array.from(byNumber, ([number, { id }]) => [id, number]));
  }

  /** What was recorded here since the last time, as a server sends it. */
  static takeLog(byNumber: Fighters): Payload<vorlane_pt.Pt_fight_log> {
    const { buffLogCache, skillLogCache, skillLogSeqCache } = FightLogUtil;
    // Attributes are read when the log is taken, not when the hit fell. A number without a fighter
    // gives an empty list.
    const attributesOf = (wid = 0) => ({ wid, att_list: listOf(byNumber.get(wid)) });
    // Goes by the order of targets, because `skillLogCache` holds a single entry for repeated hits
    // on one target. Two hits on 3 thus give two logs, both with the values of the later one.
    const skill_logs = [...skillLogSeqCache.values()].flatMap(({ skillId, atkId, clientTarSeq }) =>
      clientTarSeq.map((target) => ({
        ...skillLogCache.get(`${skillId}_${atkId}_${target}`)?.clientLog,
        self_att: attributesOf(atkId),
        tar_att: attributesOf(target),
      })),
    );
    // Entries that have just the server's half are left out.
    const buff_logs = [...buffLogCache.values()].flatMap(({ clientLog }) =>
      clientLog ? { ...clientLog, def_att: attributesOf(clientLog.def_id) } : [],
    );
    const log = { buff_logs, skill_logs, fighter_att: [...byNumber.keys()].map(attributesOf) };
    FightLogUtil.forget();
    return log;
  }

  /** Leaves nothing of what was recorded. */
  static forget(): void {
    // The three go together, as orders are resolved through `skillLogCache`. Round and numbers
    // stay as they are.
    FightLogUtil.buffLogCache.clear();
    FightLogUtil.skillLogSeqCache.clear();
    FightLogUtil.skillLogCache.clear();
  }

  /**
   * 0 stands for an entity that is not in the report.
   */
  private static numberOf = (entityId: number): number => FightLogUtil.numbers.get(entityId) ?? 0;
}

/**
 * A missing fighter or list is treated as an empty list, and missing ids and values as 0.
 */
const valuesOf = (log: Payload<vorlane_pt.Pt_fighter_att_log> | null | undefined): AttObj =>
  FightDataUtil.attList2AttObj(
    (log?.att_list ?? []).map(({ att_id = 0, att_value = 0 }) => ({ att_id, att_value })),
  );

/**
 * The way back from `valuesOf`. Attributes without an id are dropped, and an entity that is
 * missing or no fighter gives an empty list.
 */
const listOf = (entity: IEntity | undefined) =>
  Object.entries(entity?.[EAFCompType.Fighter]?.baseData ?? {}).flatMap(([key, att_value]) => {
    const att_id = attrIdOf(key);
    return att_id ? { att_id, att_value } : [];
  });
