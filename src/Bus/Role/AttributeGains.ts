import type { vorlane_pt } from '#messages';

type Values = vorlane_pt.Pt_AttList[];

/** Finds out which attributes have grown since the server last named them, for the first hero that it names. */
export class AttributeGains {
  private readonly told = new Map<number, Values>();

  /** How much each has grown; nothing at the first report. */
  take(heroes: readonly vorlane_pt.Pt_HeroAttList[]): Values {
    const hid = heroes[0]?.hid;
    if (hid === undefined) return [];
    const before = this.told.get(hid);
    const now = heroes.findLast((hero) => hero.hid === hid)?.att_list ?? [];
    if (before && now.length === 0) return [];
    for (const hero of heroes) this.told.set(hero.hid, hero.att_list);
    const valueBefore = (id: number) =>
      before?.find(({ att_id }) => att_id === id)?.att_value ?? Number.POSITIVE_INFINITY;
    return now
      .map(({ att_id, att_value }) => ({ att_id, att_value: att_value - valueBefore(att_id) }))
      .filter(({ att_value }) => att_value > 0);
  }
}
