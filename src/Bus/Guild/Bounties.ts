import { realClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { BountyAct } from './GuildConst';
import type { GuildModel } from './GuildModel';

type Asked = Promise<Answer<unknown>>;
type Bounty = vorlane_pt.Pt_task_list;

/** The player's bounties, and those of others that he can speed up. */
export class Bounties {
  /** When the list came, by which its times count. */
  private told = 0;

  constructor(private readonly model: GuildModel) {
    model.bounties.changed.add(() => {
      this.told = realClock.now;
    });
  }

  /** Seconds until one is done. */
  left({ end_time }: Bounty): number {
    return Math.max(0, Math.ceil(end_time - (realClock.now - this.told) / 1000));
  }

  /** `isPaid` for gold, else one of the free ones of the day. */
  refresh(isPaid: boolean): Asked {
    return this.change(ask(10310002, { falg_id: isPaid ? 2 : 1 }), this.model.bounties, '刷新成功');
  }
  act(falg_id: BountyAct, { uuid, task_id }: Bounty): Asked {
    return this.change(ask(10310003, { falg_id, uuid, task_id }), this.model.bounties);
  }
  claim({ uuid }: Bounty): Asked {
    return this.change(ask(10310007, { uuid }), this.model.bounties);
  }

  help({ uuid, send_id }: vorlane_pt.Pt_accelerate_list): Asked {
    return this.change(ask(10310005, { uuid, role_id: send_id }), this.model.calls, '加速成功');
  }
  helpAll(): Asked {
    return this.change(ask(10310006, {}), this.model.calls, '加速成功');
  }

  /** What a request has changed is asked for anew. */
  private async change(asked: Asked, held: { load(): Asked }, says?: string): Asked {
    const answer = await asked;
    if (answer.ok) {
      await held.load();
      if (says) tell(says);
    }
    return answer;
  }
}
