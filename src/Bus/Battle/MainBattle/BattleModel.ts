import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { ring } from '../../Common/goods/ring';

/** What the main line and the fights of tasks ask the server; whoever asks hears here why he was refused. */
export class BattleModel {
  /** The report of the fight for the present stage, at a place of its map. */
  async getMainLineBattleData(map_pos_index: number): Promise<vorlane_pt.Pt_war_command | null> {
    return told(await ask(10040002, { map_pos_index }))?.war_command ?? null;
  }

  /** Settles a won stage; true when the server agrees. */
  async reqStopMainBattle(customs_id: number, war_res: number): Promise<boolean> {
    return Boolean(told(await askTwice(10040003, { customs_id, war_res })));
  }

  /** Enters the next chapter; its first stage. */
  async goNextChapter(): Promise<number | undefined> {
    return told(await askTwice(10040010, { id: 0 }))?.customs_id;
  }

  /** What has come in while the squad fought by itself. */
  async showFieldAward(): Promise<vorlane_pt.Sc_10040012 | undefined> {
    return told(await ask(10040012, { id: 0 }));
  }

  /** `learn` hears the seconds since the player last took it. */
  async getIdleTime(learn: (seconds: number) => void): Promise<void> {
    explain(await ask(10040011, { id: 0 }, ({ on_hook_time }) => learn(on_hook_time)));
  }

  /** `learn` hears once it is taken, however late the answer is. */
  async getAward(learn: () => void): Promise<boolean> {
    return Boolean(told(await ring(ask(10040009, { id: 0 }, learn))));
  }

  async getMissionBattleData(mis_instance_id: number): Promise<vorlane_pt.Pt_war_command | null> {
    return told(await ask(10150009, { mis_instance_id }))?.war_command ?? null;
  }

  async reqMissionRes(task_id: number): Promise<boolean> {
    return Boolean(told(await askTwice(10150010, { task_id })));
  }
}

function told<Data>(answer: Answer<Data>): Data | undefined {
  explain(answer);
  return answer.ok ? answer.data : undefined;
}
