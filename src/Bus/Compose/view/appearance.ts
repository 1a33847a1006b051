import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import type { Pairs } from '#src/Its/Goods';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';

/** What something that is worn or driven looks like, and what it gives. */
export interface Appearance {
  readonly name: string;
  readonly model: string | undefined;
  /** Degrees by which it is turned to the player. */
  readonly turn: number;
  /** How much higher than a thing with wheels it has to show; armour hangs on somebody's back. */
  readonly lift: number;
  /** Names of attributes, and what one of these things adds. */
  readonly attributes: readonly { readonly name: string; readonly add: string }[];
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
      model: m.st.getModelRes(gear.mode),
      turn: 196,
      lift: 96,
      attributes: written(gear.base_attribute),
      skills: gear.equip_skill ?? [],
      captions: [Language.COMPOSE_WING_ATTR, Language.COMPOSE_WING_SKILL],
    };
  }
  const mount = m.st.getRideItem(m.st.GetItemData(item)?.activation_id?.[0]);
  if (!mount) return undefined;
  const isActive = m.ride_m.isActivated(mount.ride_id);
  return {
    name: mount.ride_name,
    model: m.st.getModelRes(mount.ride_mode_id),
    turn: -38,
    lift: 0,
    attributes: written(mount.ride_attribute, m.st.getLanguage(Language.COMPOSE_ALL_ROLE)),
    skills: mount.ride_skill_id,
    state: isActive
      ? { text: m.st.getLanguage(Language.COMPOSE_HAS_ACTIVE), color: Colors.GREEN }
      : { text: m.st.getLanguage(Language.COMPOSE_NOT_ACTIVE), color: Colors.RED },
    captions: [Language.COMPOSE_RIDE_ATTR, Language.COMPOSE_RIDE_SKILL],
  };
}

const written = (attributes: Pairs, whose = '') =>
  attributes.map(([id, value]) => {
    const { name, val } = returnAttrValItem(id, value);
    return { name: whose + name, add: ` +${val}` };
  });
