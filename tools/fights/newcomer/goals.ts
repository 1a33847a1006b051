import { LevelAwardType } from '#src/Bus/LevelAward/LevelAwardConst';
import { Deed } from '#src/Its/Deed';
import { wages } from '../../../content/tables/kit/goods';
import { happened } from '../../../server/common/deeds';
import { goalOf } from '../../../server/common/missions';
import { isAtWork, Status, tasksOf } from '../../../server/features/tasks';
import { now } from '../../../server/game/clock';
import { fightForTask } from './fights';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Seconds between two looks into the idle box. */
const boxEvery = 180;
const recruitBox = 30001;
/** What the day's activity opens, by their ids. */
const activityBoxes = [1, 2, 3, 4, 5];

/** What he never does by himself: it has happened as soon as a task asks for it. */
const leftOut = [Deed.craft, Deed.enter, Deed.donate, Deed.finishBounty];

export function followTasks(me: Newcomer): boolean {
  const tasks = tasksOf(me.player);
  let did = false;
  if (tasks.main && !tasks.isRunning) me.ask(10150006, { task_id: tasks.main });
  const row = me.game.st.table.cfg_mission.rows.get(String(tasks.main));
  if (row?.target1_type === Deed.talk) {
    me.spend(takes.story);
    me.ask(10150008, { task_id: tasks.main });
  }
  if (row && leftOut.includes(row.target1_type ?? 0) && isAtWork(me, row.id)) {
    const { deed, needed, of } = goalOf(row);
    me.spend(takes.entering + takes.leaving);
    me.game.change(() => happened(me, deed, needed, of));
  }
  if (tasks.main && me.ask(10150007, { task_id: tasks.main })) did = me.spend(takes.claiming);
  if (tasks.promotion) {
    if (me.ask(10150002, { t_id: tasks.promotion })) did = me.spend(takes.claiming);
    if (tasks.promotionStatus === Status.running && fightForTask(me, tasks.promotion)) did = true;
    if (me.ask(10150003, { t_id: tasks.promotion })) did = me.spend(takes.claiming);
    if (me.ask(10150004, {})) did = me.spend(takes.claiming);
  }
  return did;
}

/** Takes whatever sign-in, letters, the money tree, the tasks of day and squad and the achievements give, and shows a title. */
export function claim(me: Newcomer): boolean {
  if (me.ask(10090001, {})?.flag === 0) me.ask(10090002, {});
  me.ask(10260006, { type: 1 });
  if (me.ask(10570001, {})?.tree_msg?.consume === 0) me.ask(10570002, {});
  const { team_lv, team_cur = [] } = me.ask(10160001, { id: 1 }) ?? {};
  const { achieve_list = [] } = me.ask(10460001, { id: 1 }) ?? {};
  const { state_info: levels = [] } = me.ask(10530001, { id: 1 }) ?? {};
  const { task_msg = [] } = me.ask(10080001, { id: 0 }) ?? {};
  const due = task_msg.filter(({ award_num = 0 }) => award_num > 0);
  const claimed = [
    ...due.map(({ daily_id }) => me.ask(10080002, { daily_id })),
    due.length > 0 && activityBoxes.map((award_id) => me.ask(10080003, { award_id })),
    ...team_cur.map(({ task_id, get_award }) => !get_award && me.ask(10160003, { task_id })),
    ...achieve_list.map(({ achieve_id }) => me.ask(10460002, { achieve_id })),
    ...levels.map(
      ({ stall_id, reward_state }) =>
        reward_state === LevelAwardType.CAN_GET && me.ask(10530002, { stall_id }),
    ),
    (me.ask(10160002, { id: 0 })?.team_lv ?? team_lv) !== team_lv,
  ];
  const { epithet_list = [], wear_show_id } = me.ask(10330001, { id: 0 }) ?? {};
  const [title] = epithet_list;
  if (title && !wear_show_id) me.ask(10330003, { epithet_id: title.epithet_id ?? 0 });
  return claimed.some(Boolean) && me.spend(takes.claiming);
}

/** Opens the gifts in his bag, and from time to time the idle box. */
export function openBox(me: Newcomer): boolean {
  const gifts = me.player.bag.filter(({ base_id }) => base_id === recruitBox || base_id === wages);
  for (const { id, num } of gifts) me.ask(10030007, { id, use_num: num, select_id: 0 });
  if (now() < me.boxAt || !me.ask(10040009, {})) return false;
  me.boxAt = now() + boxEvery;
  return me.spend(takes.claiming);
}

/** Takes the gift of the day that costs nothing. */
export function takeGift(me: Newcomer): boolean {
  return me.ask(10340001, { id: 1, value: 1 }) !== undefined && me.spend(takes.claiming);
}

/** Buys something from the wandering trader, once a day. */
export function visitTrader(me: Newcomer): boolean {
  const goods = me.ask(10050001, { shop_id: 1 })?.item_list ?? [];
  if (goods.some(({ item_bought }) => item_bought)) return false;
  return goods.some(({ id = 0 }) => me.ask(10050002, { shop_id: 1, id })) && me.spend(takes.claiming);
}
