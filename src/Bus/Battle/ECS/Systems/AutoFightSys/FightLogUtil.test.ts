/*
 * Feeds records of both sides to `FightLogUtil` and reads the differences off the mocked log,
 * where they are printed in red. The caches are static; the tests that fill them end with
 * `outputLogForCache`, which empties them for the next.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { fighter, surround } from '../../../../../../test/fights';
import { smallStore } from '../../../../../../test/smallStore';
import { EAFCompType } from '../../Const/CompType';
import { FightLogUtil } from './FightLogUtil';

const log = vi.spyOn(ELog, 'log').mockReturnValue();
const red = () => log.mock.calls.flatMap(([, message, , color]) => (color === 'red' ? String(message) : []));

beforeEach(() => {
  surround({
    st: smallStore({ cfg_stateV2: { 9: { state_name: '燃烧' } }, cfg_skillV2: { 7: { skill_type: 1 } } }),
  });
  log.mockClear();
});

const hit = (target: number) => ({ skill_id: 7, hurt: -5, self_att: { wid: 1 }, tar_att: { wid: target } });

// Both targets of a side fall under one order, that of round 0, unit 1 and skill 7. So 3,5 against
// 3,6 makes a single red line.
it('shows who was hit in another order, once', () => {
  FightLogUtil.setSvrLogDataCache({ skill_logs: [hit(3), hit(5)] });
  for (const target of [3, 6]) FightLogUtil.setSkillLogInCache(hit(target), {}, {});
  FightLogUtil.outputLogForCache(['hp']);
  expect(red()).toEqual(['[第0回合]服务端和前端技能目标顺序不一致']);
  expect(log.mock.calls.map(([, message]) => message)).toContain('[服务端单位:1技能:7的目标顺序]:3,5');
});

// Buff 8 is refused as it comes in, before the output, so its line is first and it has no entry to
// compare. Buff 9 has a client's side alone.
it('shows a buff that only one side has, and one without a row', () => {
  FightLogUtil.setBuffLogInCache({ buff_id: 9, atk_id: 1, def_id: 2 }, {});
  FightLogUtil.setSvrLogDataCache({ buff_logs: [{ buff_id: 8 }] });
  FightLogUtil.outputLogForCache(['hp']);
  expect(red()).toEqual([
    '客户端配置表没有这个buff:8',
    '前端后端buff释放不一致,服务端没有,客户端有\n【单位:1对单位:2释放Buff:燃烧】',
  ]);
});

// The report's number 1 leads to entity 4. Health agrees at 100 and stays silent; attack is 8
// against 7.
it('shows each attribute that differs', () => {
  const entity = { id: 4, type: [], [EAFCompType.Fighter]: fighter(1, { hp: 100, attack: 7 }) };
  const att_list = [
    { att_id: 11003, att_value: 100 },
    { att_id: 11011, att_value: 8 },
  ];
  FightLogUtil.compareClientAndSvrFihterAtt([{ wid: 1, att_list }], new Map([[1, entity]]));
  expect(red()).toEqual(['属性不一致:单位:1的属性:attack\n,服务端的值:8\n,客户端的值:7']);
});
