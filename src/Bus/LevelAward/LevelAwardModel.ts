import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import type { IT_levelAward } from '#tables';
import { LevelAwardType } from './LevelAwardConst';

/** A level to reach, and how the player stands there. */
export interface LevelAwardTier {
  readonly cfg: IT_levelAward;
  readonly info: Pick<vorlane_pt.stateData, 'role_num' | 'reward_state'>;
}

/** How the tiers stand, as the server knows it. */
export class LevelAwardModel {
  readonly states = new Held(10530001, { id: 1 });

  /** End of the campaign, in seconds since 1970; 0 before the first answer. */
  get closeDate(): number {
    return this.states.value?.time ?? 0;
  }

  /** All tiers in the order of the table; nothing before the server has told how they stand. */
  get levelAwardItem(): LevelAwardTier[] {
    const { value } = this.states;
    if (!value) return [];
    return [...m.st.table.cfg_levelAward.rows.values()].map((cfg) => ({
      cfg,
      info: value.state_info.findLast(({ stall_id }) => stall_id === cfg.id) ?? {
        role_num: 0,
        reward_state: LevelAwardType.HAS_GET,
      },
    }));
  }

  /** Claims a tier. */
  async send_Get_LevelAward_Award(stall_id: number): Promise<Answer<vorlane_pt.Sc_10530002>> {
    const answer = await ask(10530002, { stall_id });
    if (answer.ok) {
      const { reward_state } = answer.data;
      for (const state of this.states.value?.state_info ?? []) {
        if (state.stall_id === answer.data.stall_id)
          Object.assign(state, { reward_state, role_num: state.role_num - 1 });
      }
      this.states.set();
    }
    return answer;
  }

  /** The push tells how the tiers stand, but not when the campaign ends. */
  listenLevelAwardChange(): void {
    hear(10530001, ({ state_info }) => {
      const { value } = this.states;
      if (value) this.states.set({ ...value, state_info });
    });
  }

  displayRedDotGetAward(): boolean {
    this.states.known();
    const { tallestLevel } = m.role_m;
    const heroes = m.role_m.getRolesNum() ?? 0;
    return this.levelAwardItem.some(({ cfg: { quota, level }, info }) => {
      const [several, reached] = level;
      const isMet = several > 0 && reached > 0 && heroes >= several && tallestLevel >= reached;
      return info.reward_state === LevelAwardType.CAN_GET && quota !== 0 && isMet;
    });
  }
}
