import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** Attribute that says how the bonus on experience is written. */
const killExperience = 13002;

/** What heroes have outside fights for a time, and what the world level adds. */
export class Buffs {
  readonly list = new Held(10030011, { id: 1 });
  readonly world = new Held(10030012, { id: 1 });
  /** When the list came, in ms. */
  private toldAt = 0;

  constructor() {
    this.list.changed.add(() => {
      this.toldAt = DateUtil.serverTime;
    });
  }

  /** One of them is that of the world level, without an id. */
  of(hid: number): readonly vorlane_pt.Pt_Buff_NoFight[] {
    return this.list.value?.buff_list.find(({ hero_id }) => hero_id === hid)?.fight_list ?? [];
  }

  /** Seconds that a buff has left now; 0 for one without an end. */
  leftOf({ left_time, flag }: vorlane_pt.Pt_Buff_NoFight): number {
    const passed = flag ? Math.floor((DateUtil.serverTime - this.toldAt) / 1000) : 0;
    return Math.max(0, left_time - passed);
  }

  /** Uses an item of the bag on a hero, or with 0 on all. */
  async use(id: number, hero_id: number): Promise<Answer<unknown>> {
    const answer = await ask(10030010, { id, hero_id });
    explain(answer);
    if (!answer.ok) return answer;
    tell('操作成功');
    await this.list.load();
    return answer;
  }
}

/** A bonus in 1/10000, as the table of attributes has it written; whole percents are cut, not rounded. */
export function getKillExpPerCent(ratio: number): string {
  const rule = m.st.getAttrValType(killExperience) ?? 1;
  if (rule === 2) return String(Math.trunc(ratio / 100));
  return rule === 3 || rule === 4 ? (ratio / 100).toFixed(rule - 2) : String(Math.round(ratio));
}
