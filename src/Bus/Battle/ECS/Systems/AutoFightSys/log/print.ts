/*
 * Logs what server and client each made of buffs, skills and target orders, so that the two can be
 * compared. The text goes out through `print`, which the printers of entries call in red for an
 * unknown id, a buff that one side lacks or target orders that differ. Differing values in a table
 * aren't marked; the reader has to spot them. A table has one line for each side, both built by
 * the same local `cells`, so their columns agree.
 */
import { host } from '#src/Bus/Battle/rules/FightHost';
import type { AttrKey } from '#src/Const/RoleAttrMap';
import { LOG_LEVEL } from '#src/Torv/TorvCore/utils/ELog';
import type { AttObj } from '../../../Comps/FighterData';
import type { BuffEntry, SkillEntry, TargetOrder } from './records';

const tag = '战斗Log';
const types: Readonly<Record<number, string | undefined>> = { 0: '普攻', 1: '主动', 2: '被动' };

export function print(text: string, under = '', isRed = false): void {
  ELog.log(under, text, false, isRed ? 'red' : null, LOG_LEVEL.INFO);
}

export const printTitle = (title: string): void =>
  print(`---------------${title}对比------------------------`, '战斗log');

export function printBuff(
  { svrLog, svrTarAttMap, clientLog, clientTarAttMap }: BuffEntry,
  keys: readonly AttrKey[],
): void {
  // The ids come from the server's log if there is one, else from the client's, so a buff that
  // only one side has can still be named.
  const { buff_id = 0, atk_id, def_id } = svrLog ?? clientLog ?? {};
  const row = host.st.getBuffItem(buff_id);
  if (!row) {
    print(`没有这个Buff:${buff_id}`, tag, true);
    return;
  }
  const who = `【单位:${atk_id}对单位:${def_id}释放Buff:${row.state_name}】`;
  if (!svrLog || !clientLog) {
    const [server, client] = [svrLog ? '服务端有' : '服务端没有', clientLog ? '客户端有' : '客户端没有'];
    print(`前端后端buff释放不一致,${server},${client}\n${who}`, tag, true);
    return;
  }
  print(who, tag);
  const cells = ({ buff_id, att_id, att_value }: typeof svrLog, values: AttObj = {}) => ({
    buffId: buff_id,
    属性id: att_id,
    属性值: att_value,
    ...valuesOf('防御方', values, keys),
  });
  printTable(cells(svrLog, svrTarAttMap), cells(clientLog, clientTarAttMap));
}

export function printOrder({ skillId, roundIndex, atkId, svrTarSeq, clientTarSeq }: TargetOrder): void {
  // The longer length counts, so a missing target is a difference too: [4, 5] against [4, 5, 6]
  // fails at index 2, undefined against 6. Two empty lists are equal and print nothing.
  const length = Math.max(svrTarSeq.length, clientTarSeq.length);
  if (Array.from({ length }, (_, i) => svrTarSeq[i] === clientTarSeq[i]).every(Boolean)) return;
  print(`[第${roundIndex}回合]服务端和前端技能目标顺序不一致`, tag, true);
  print(`[服务端单位:${atkId}技能:${skillId}的目标顺序]:${svrTarSeq.join()}`, tag);
  print(`[客户端端单位:${atkId}技能:${skillId}的目标顺序]:${clientTarSeq.join()}`, tag);
}

export function printSkill(entry: SkillEntry, keys: readonly AttrKey[]): void {
  const { svrLog, clientLog } = entry;
  // Unlike a buff, a skill that only one side has is passed over without a line.
  if (!svrLog || !clientLog) return;
  const { skill_id = 0, self_att, tar_att } = svrLog;
  const row = host.st.getSkillItem(skill_id);
  if (!row) {
    print(`没有这个技能:${skill_id}`, tag, true);
    return;
  }
  const type = types[row.skill_type] ?? '';
  print(
    `【单位:${self_att?.wid}对单位:${tar_att?.wid}释放${type}技能:id:${skill_id},name:${row.name}】`,
    tag,
  );
  const cells = ({ buff_ids = [], hurt }: typeof svrLog, own: AttObj = {}, its: AttObj = {}) => ({
    触发的buffId: buff_ids.join(),
    技能结果值: hurt,
    ...valuesOf('攻击方', own, keys),
    ...valuesOf('防御方', its, keys),
  });
  printTable(
    cells(svrLog, entry.svrSelfAttMap, entry.svrTarAttMap),
    cells(clientLog, entry.clientSelfAttMap, entry.clientTarAttMap),
  );
}

/**
 * The side is part of each name because a skill's table spreads attacker and defender into one
 * object, where equal names would overwrite each other. A key without a value shows as undefined.
 */
const valuesOf = (side: string, values: AttObj, keys: readonly AttrKey[]): Record<string, unknown> =>
  Object.fromEntries(keys.map((key) => [`${side}:${key}`, values[key]]));

/** A line for each side, with the name of each cell. */
function printTable(server: object, client: object): void {
  const line = (side: string, cells: object) =>
    [side, ...Object.entries(cells).map(([name, value]) => `${name} ${value}`)].join(' | ');
  print(`${line('服务端', server)}\n${line('客户端', client)}`, tag);
}
