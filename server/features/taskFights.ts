import { ECopy } from '#src/Const/ECopy';
import { WarRes } from '#src/Const/warResults';
import type { IT_mission } from '#tables';
import { Deed, entered, happened, won } from '../common/deeds';
import { give } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { fightFor } from '../fights/fightFor';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';
import { isAtWork } from './tasks';

declare module '../game/part' {
  interface PlayerParts {
    taskFights: {
      /** Won and not yet settled; 0 for none. */
      won: number;
      /** The task that was paid last; 0 once another fight has begun. */
      settled: number;
    };
  }
}

const fightsOf = part('taskFights', { won: 0, settled: 0 });

/** Fights that tasks ask for. */
export default {
  handlers: {
    10150009: ({ mis_instance_id = 0 }, client) => {
      const row = rowOf(client, 'cfg_instanceMission', mis_instance_id);
      const war_command = fightFor(client, row.map_id, row.monster);
      entered(client, ECopy.TaskFight);
      const won = war_command.war_res === WarRes.won ? mis_instance_id : 0;
      Object.assign(fightsOf(client.player), { won, settled: 0 });
      return { war_command };
    },

    10150010: ({ task_id = 0 }, client) => {
      const { game, player } = client;
      const fights = fightsOf(player);
      // the answer was lost
      if (task_id !== 0 && fights.settled === task_id) return {};
      const { table } = game.st;
      const [kind, fight] = fightOf(table.cfg_mission.rows.get(String(task_id)));
      const row = table.cfg_instanceMission.rows.get(String(fight));
      const isWon = row !== undefined && fights.won === fight;
      if (!isWon || !isAtWork(client, task_id)) throw new Refusal(ErrorCode.NO_VICTORY);
      Object.assign(fights, { won: 0, settled: task_id });
      give(client, { items: [...(row.gold_award ?? []), ...(row.drop_award ?? [])] });
      happened(client, Deed.winTask, 1, kind);
      won(client, ECopy.TaskFight, row.monster);
      return {};
    },
  },
} satisfies Feature;

/** Kind of instance and the fight that a task asks for. */
const fightOf = ({ target1_type, target1_type_parameter }: Partial<IT_mission> = {}): readonly number[] =>
  (target1_type === Deed.winTask && target1_type_parameter?.[0]) || [];
