import type { vorlane_pt } from '#messages';
import { type AttrKey, attrKeyOf } from '#src/Const/RoleAttrMap';
import { loaded } from '../../Common/loaded';

/** A hero as maps and fights show him. */
export interface IFighterCfg {
  readonly isLeader: boolean;
  /** Unique id of the hero; of another player the class. */
  readonly heroId: number;
  readonly clasId: number;
  readonly heroName: string;
  readonly lvl: number;
  /** Picture of the worn title. */
  readonly title: string;
  /** Name of the guild. */
  readonly orgName?: string;
  readonly attObj: Readonly<Partial<Record<AttrKey, number>>>;
  readonly move_speed: number;
  readonly fightPower: number;
  readonly skill_items: readonly vorlane_pt.Pt_SkillItem[];
  readonly p_skill_items: readonly vorlane_pt.Pt_SkillItem[];
  /** How his genes glow: class × 10000 + number of genes. */
  readonly geneUnlockId?: string;
  readonly wingId?: number;
  readonly petId?: number;
}

/** Places of equipment that show on the body. */
const petSlot = 1;
const mechaSlot = 7;

/** Units a second of somebody whose speed nobody told. */
export const usualSpeed = 10;

export const titlePicture = (id: number | undefined): string =>
  m.st.table.cfg_title?.rows.get(String(id))?.title_path ?? '';

/** The player's squad as the server sends it, the last one first: he leads. */
export function warHeroAtt2FighterCfg(heroes: readonly vorlane_pt.Pt_WarHeroAtt[]): IFighterCfg[] {
  return heroes.toReversed().flatMap(({ heroatt, skill_items, p_skill_items }, place) => {
    if (!heroatt) return [];
    const { hid, hero_id, att_list } = heroatt;
    const hero = m.role_m.getRoleById(hid);
    const attObj: Partial<Record<AttrKey, number>> = {};
    for (const { att_id, att_value } of att_list) {
      const key = attrKeyOf(att_id);
      if (key) attObj[key] = att_value;
    }
    return {
      isLeader: place === 0,
      heroId: hid,
      clasId: hero_id,
      heroName: hero?.h_name ?? String(place),
      lvl: hero?.grade ?? 0,
      title: place === 0 ? titlePicture(loaded('epithet')?.wear?.displayid) : '',
      attObj,
      move_speed: attObj.move_speed || usualSpeed,
      fightPower: hero?.h_power ?? 0,
      skill_items,
      p_skill_items,
      geneUnlockId: String(loaded('gene_m')?.getRoleGeneUnlockID?.(hid) ?? ''),
      wingId: m.role_m.getEquipingIdByPos(hid, mechaSlot) ?? 0,
      petId: m.role_m.getEquipingIdByPos(hid, petSlot) ?? 0,
    };
  });
}
