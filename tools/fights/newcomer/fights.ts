import { WarRes } from '#src/Const/warResults';
import { Deed } from '#src/Its/Deed';
import { squadOf } from '../../../server/common/squad';
import { tasksOf } from '../../../server/features/tasks';
import { eachOf } from '../../../server/fights/fightFor';
import { writeReport } from '../../../server/fights/writeReport';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Fights in mind by which somebody judges a stage, and the victories among them that make him try. */
const [guesses, enough] = [10, 6];

export function fightQuickly(me: Newcomer): boolean {
  const before = me.player.exper_pool;
  me.ask(10320002, {});
  return me.player.exper_pool > before && me.spend(takes.claiming);
}

/** Fights in the arena as often as the day lets him. */
export function spar(me: Newcomer): boolean {
  if (!me.ask(10450002, { multi_flag: false })) return false;
  me.spend(takes.searching);
  me.game.beat();
  const report = me.ask(10450005, {})?.war_command;
  if (!report) return false;
  watch(me, report);
  me.ask(10450006, {});
  return true;
}

/** Fights the personal bosses for which he has passes, the highest first. */
export function hunt(me: Newcomer): boolean {
  const copies = [...me.game.st.table.cfg_instanceBossPerson.rows.values()].toReversed();
  const copy = copies.find(({ id }) => me.ask(10110002, { boss_id: id }));
  if (!copy) return false;
  me.spend(takes.entering + copy.time + takes.leaving);
  me.ask(10110003, { boss_id: copy.id });
  return true;
}

/** Fights the highest neutral boss that lets him in, until it falls. */
export function race(me: Newcomer): boolean {
  const { surplus_num = 0, boss_msg_list = [] } = me.ask(10180001, {}) ?? {};
  const boss = surplus_num > 0 && boss_msg_list.findLast(({ id }) => me.ask(10180005, { fuben_id: id }));
  if (!boss) return false;
  me.spend(takes.entering);
  const isUp = () =>
    me.ask(10180001, {})?.boss_msg_list?.some(({ id, team_num }) => id === boss.id && team_num);
  while (isUp()) {
    me.spend(1);
    me.game.beat();
  }
  return me.spend(takes.leaving);
}

/** Goes on to the next chapter. */
export function goOn(me: Newcomer): boolean {
  return me.player.chapter_won && Boolean(me.ask(10040010, {})) && me.spend(takes.story);
}

/** Fights for the next stage, unless he thinks that he would lose. */
export function fight(me: Newcomer): boolean {
  const { player } = me;
  const thought = `${player.fighting} ${player.customs_id}`;
  // the first stage begins with the second task
  if (tasksOf(player).last === 0 || player.chapter_won || thought === me.shied) return false;
  if (victoriesInMind(me) < enough) {
    me.shied = thought;
    return false;
  }
  const report = me.ask(10040002, { map_pos_index: 0 })?.war_command;
  if (!report) return false;
  watch(me, report);
  if (report.war_res === WarRes.won) me.ask(10040003, { customs_id: player.customs_id, war_res: WarRes.won });
  else me.losses++;
  return true;
}

/** Fights where a task asks for it. */
export function fightForTask(me: Newcomer, task_id: number): boolean {
  const { target1_type, target1_type_parameter } = me.game.st.getMissonItem(task_id) ?? {};
  const [, fight] = (target1_type === Deed.winTask && target1_type_parameter?.[0]) || [];
  const report = fight && me.ask(10150009, { mis_instance_id: fight })?.war_command;
  if (!report) return false;
  watch(me, report);
  if (report.war_res === WarRes.won) me.ask(10150010, { task_id });
  else me.losses++;
  return true;
}

function watch(me: Newcomer, { bs = [] }: { readonly bs?: readonly unknown[] }): void {
  me.spend(takes.entering + bs.length / 10 + takes.leaving);
}

function victoriesInMind({ game, player }: Newcomer): number {
  const { st } = game;
  const stage = st.getBattleItem(player.customs_id);
  if (!stage) return 0;
  const heroes = squadOf(game, player);
  const enemies = stage.boss.flatMap(eachOf);
  const fights = Array.from({ length: guesses }, () =>
    writeReport(st, { mapId: stage.map, heroes, enemies }),
  );
  return fights.filter(({ war_res }) => war_res === WarRes.won).length;
}
