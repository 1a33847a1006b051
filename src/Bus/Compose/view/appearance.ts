import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import type { Pairs } from '#src/Its/Goods';

/** What something that is worn or driven looks like, and what it gives. */
export interface Appearance {
  readonly name: string;
  /** Model in "d3Res/d3Models/". */
  readonly model: string | undefined;
  readonly attributes: Pairs;
  readonly skills: readonly number[];
  /** Whether the player has it already; armour is made again and again. */
  readonly state?: { readonly text: string; readonly color: string };
  /** Texts of the language table over attributes and skills. */
  readonly captions: readonly [attributes: number, skills: number];
}

/** The look of a piece of armour, or of the mount that a key starts. */
export function appearanceOf(item: number): Appearance | undefined {
  const gear = m.st.getEquipItem(item);
  if (gear) {
    return {
      name: gear.name,
      model: modelOf(gear.mode),
      attributes: gear.base_attribute,
      skills: gear.equip_skill ?? [],
      captions: [Language.COMPOSE_WING_ATTR, Language.COMPOSE_WING_SKILL],
    };
  }
  const mount = m.st.getRideItem(m.st.GetItemData(item)?.activation_id?.[0]);
  if (!mount) return undefined;
  const isActive = m.ride_m.isActivated(mount.ride_id);
  return {
    name: mount.ride_name,
    model: modelOf(mount.ride_mode_id),
    attributes: mount.ride_attribute,
    skills: mount.ride_skill_id,
    state: isActive
      ? { text: m.st.getLanguage(Language.COMPOSE_HAS_ACTIVE), color: Colors.GREEN }
      : { text: m.st.getLanguage(Language.COMPOSE_NOT_ACTIVE), color: Colors.RED },
    captions: [Language.COMPOSE_RIDE_ATTR, Language.COMPOSE_RIDE_SKILL],
  };
}

const modelOf = (mode: number | undefined): string | undefined =>
  m.st.table.cfg_mode.rows.get(String(mode))?.url;
