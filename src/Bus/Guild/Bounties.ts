import { realClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { GuildModel } from './GuildModel';

type Asked = Promise<Answer<unknown>>;
type Bounty = vorlane_pt.Pt_task_list;

/** How far a bounty is. */
export enum BountyState {
  offered = 1,
  runs,
  waits,
  done = 5,
  callsForHelp,
}

/** What the player does with a bounty, as requests name it. */
export enum BountyAct {
  take = 1,
  giveUp,
  callForHelp,
}

/** The player's bounties, and those of others that he can speed up. */
export class Bounties {
  /** When the list came, by which its times count. */
  private told = 0;

  constructor(private readonly model: GuildModel) {
    model.bounties.changed.add(() => {
      this.told = realClock.now;
    });
  }

  get list(): readonly Bounty[] {
    return this.model.bounties.value?.task_list ?? [];
  }

  /** Seconds until one is done. */
  left({ end_time }: Bounty): number {
    return Math.max(0, Math.ceil(end_time - (realClock.now - this.told) / 1000));
  }

  /** `isPaid` for gold, else one of the free ones of the day. */
  async refresh(isPaid: boolean): Asked {
    const answer = await ask(10310002, { falg_id: isPaid ? 2 : 1 });
    if (answer.ok) {
      await this.model.bounties.load();
      tell('刷新成功');
    }
    return answer;
  }

  async act(falg_id: BountyAct, { uuid, task_id }: Bounty): Asked {
    const answer = await ask(10310003, { falg_id, uuid, task_id });
    if (answer.ok) await this.model.bounties.load();
    return answer;
  }

  async claim({ uuid }: Bounty): Asked {
    const answer = await ask(10310007, { uuid });
    if (answer.ok) await this.model.bounties.load();
    return answer;
  }

  async help({ uuid, send_id }: vorlane_pt.Pt_accelerate_list): Asked {
    const answer = await ask(10310005, { uuid, role_id: send_id });
    if (answer.ok) tell('加速成功');
    await this.model.calls.load();
    return answer;
  }

  async helpAll(): Asked {
    const answer = await ask(10310006, {});
    if (answer.ok) tell('加速成功');
    await this.model.calls.load();
    return answer;
  }

  /** Takes over what the server tells of one that has changed by itself. */
  change(): void {
    void this.model.bounties.load();
  }
}
