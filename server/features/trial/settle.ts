import type { Pairs } from '#src/Its/Goods';
import { contribution } from '../../../content/tables/kit/goods';
import { letters } from '../../../content/tables/kit/letters';
import { assistsAWeek } from '../../../content/tables/kit/promises';
import { count } from '../../common/counts';
import { won } from '../../common/deeds';
import { guildOf, memberOf } from '../../common/guilds';
import { deliver, post } from '../../common/letters';
import type { Client } from '../../game/Client';
import type { Game } from '../../game/Game';
import { remember } from '../../people/memories';
import type { Exam } from './Exam';
import { instance, layerOf, membersOf, type Run, trialOf } from './runs';

const marks = ['S', 'A', 'B', 'C', 'D'];
/** What a help brings the helper and his guild. */
const [thanks, fundsOfHelp] = [20, 50];

/** Place of the mark that a time earns; the last one for whoever has run out of time. */
export function gradeOf(limits: readonly (readonly [number, number])[], time: number): number {
  const grade = limits.findIndex(([, limit]) => time <= limit);
  return grade < 0 ? limits.length - 1 : grade;
}

/** What a mark brings a member: his helps are counted here. */
function shareOf(game: Game, run: Run, role_id: number, grade: number): Pairs {
  const { several = 1, isAssist = false } = run.members[role_id] ?? {};
  const player = game.players.get(role_id);
  if (isAssist) {
    if (!player || count({ player }, 'assists', 'week') > assistsAWeek) return [];
    const guild = guildOf(game, role_id);
    const member = guild && memberOf(guild, role_id);
    if (guild) guild.funds += fundsOfHelp;
    if (member) member.given += thanks;
    return [[contribution, thanks]];
  }
  const { layer_award } = layerOf(game, run.layer);
  const [item, amount] = layer_award[grade] ?? [];
  return item && amount ? [[item, amount * several]] : [];
}

const listed = (goods: Pairs) => goods.map(([id, num]) => ({ id, num }));
const letterOf = ({ layer }: Run, grade: number, items: Pairs) => ({
  config_id: letters.exam,
  content: [String(layer), marks[grade] ?? ''],
  goods: { items },
});

/** Ends a layer for all who are in it; the fastest go on to the next one. */
export function endLayer(game: Game, run: Run, exam: Exam): void {
  const { isDone, time } = exam;
  const { layer_time, layer_condition, pass_id } = layerOf(game, run.layer);
  const grade = isDone ? gradeOf(layer_time, time) : layer_time.length - 1;
  const next = run.layer + 1;
  const goesOn =
    isDone && time <= layer_condition[1] && game.st.table.cfg_instanceBossTrials.rows.has(String(next));
  const members = membersOf(run);
  for (const role_id of members) {
    const player = game.players.get(role_id);
    const client = game.clientOf(role_id);
    if (!player) continue;
    const { best } = trialOf(player);
    if (isDone) best[run.layer] = Math.min(time, best[run.layer] ?? time);
    const goods = shareOf(game, run, role_id, grade);
    if (client) deliver(client, letterOf(run, grade, goods));
    else post(game, role_id, letterOf(run, grade, goods));
    if (client && isDone)
      won(
        client,
        instance,
        pass_id.map((id) => [id, 1]),
      );
    client?.push(10220007, { drop_item: listed(goods), use_time: time, next_layer_id: goesOn ? next : 0 });
    if (isDone)
      for (const other of members) if (other !== role_id) remember(game, role_id, other, 'together');
  }
  exam.forget();
  if (goesOn) Object.assign(run, { layer: next, time: -1, fallen: {} });
}

/** Lets a member go before the end: the lowest mark comes by letter, but to helpers nothing. Tells what is in it. */
export function leaveLayer({ game, player }: Client, run: Run) {
  const grade = layerOf(game, run.layer).layer_time.length - 1;
  const goods = run.members[player.role_id]?.isAssist ? [] : shareOf(game, run, player.role_id, grade);
  if (goods.length > 0) post(game, player.role_id, letterOf(run, grade, goods));
  delete run.members[player.role_id];
  return listed(goods);
}
