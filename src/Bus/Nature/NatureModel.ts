import type { vorlane_pt } from '#messages';
import { Toast } from '#src/core/utils/Toast';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { TalentNode } from './talentTree';

/** What is done to a talent. */
export enum TalentAct {
  learn = 0,
  putIn = 1,
  takeOut = 2,
  exchange = 3,
}

const successes: Readonly<Record<TalentAct, string>> = {
  [TalentAct.learn]: '升级成功',
  [TalentAct.putIn]: '镶嵌成功',
  [TalentAct.takeOut]: '卸下成功',
  [TalentAct.exchange]: '替换成功',
};

/** What the heroes have learned, and which hero, page and talent the screens show. */
export class NatureModel {
  readonly talents = new Held(10560001, { id: 1 });
  selectHero = 0;
  /** 1 to 3 */
  selectPage = 1;
  selectId = 0;

  /** What the shown hero has learned, and his points. */
  get heroTalents(): vorlane_pt.pt_talentData | undefined {
    return this.talents.value?.talent_info.find(({ index_id }) => index_id === this.place);
  }

  /** The chosen talent of the shown hero; undefined when he hasn't learned it. */
  get selectData(): vorlane_pt.pt_talent_tree | undefined {
    return this.heroTalents?.talent_tree_info.find(({ talent_id }) => talent_id === this.selectId);
  }

  /** The talents of the open page, as far as the shown hero has them. */
  get nodes(): TalentNode[] {
    const levels = new Map(
      this.heroTalents?.talent_tree_info.map(({ talent_id, talent_lv }) => [talent_id, talent_lv]),
    );
    const rows = [...m.st.getAllNatures().values()];
    return rows
      .filter(({ page }) => page === this.selectPage)
      .map((talent) => {
        const [row = 0, column = 0] = talent.coordinates.split(',').map(Number);
        return {
          id: talent.id,
          column,
          row,
          before: talent.pre_pos,
          level: levels.get(talent.id) ?? 0,
          talent,
        };
      });
  }

  /** Learns the chosen talent, or changes its gem: a stack of the bag, or the item that is taken out. */
  learnNature(flag: TalentAct, gemstone_id = 0): Promise<Answer<unknown>> {
    const { selectPage: talent_type, selectId: talent_id } = this;
    const request = { ...this.hero, talent_type, talent_id, gemstone_id, flag };
    return this.change(ask(10560002, request), successes[flag]);
  }

  /** Takes all talents of the shown hero back. */
  resetNature(): Promise<Answer<unknown>> {
    return this.change(ask(10560003, this.hero), '重置成功');
  }

  private get place(): number {
    return (m.role_m.getRoleById(this.selectHero)?.index ?? 0) + 1;
  }

  private get hero() {
    return { index_id: this.place, hero_id: m.role_m.getRoleIdByHid(this.selectHero) ?? 0 };
  }

  private async change(request: Promise<Answer<unknown>>, success: string): Promise<Answer<unknown>> {
    const answer = await request;
    if (answer.ok) {
      Toast.Show(success);
      await this.talents.load();
    }
    return answer;
  }
}
