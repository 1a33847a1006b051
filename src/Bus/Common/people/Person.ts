import { Colors } from '#src/Const/Colors';
import { offOnlineTime } from '#src/Torv/TorvEngine/EngineUI/presentation/times';

/** What lists know of a player. */
export interface Person {
  readonly role_id: number;
  readonly name: string;
  /** His class. */
  readonly hero_id: number;
  readonly level?: number;
  /** Seconds since he was last seen; 0 or less while he plays. */
  readonly away?: number;
  /** What else a list tells of him, a line each. */
  readonly notes?: readonly string[];
}

/** Whether somebody plays at the moment, in words and by a lamp. */
export function stateOf({ away = 0 }: Person) {
  return away > 0
    ? { light: 'uiRes/social/ty_hslid_round_03.png', text: offOnlineTime(away), color: Colors.GRAY }
    : { light: 'uiRes/social/ty_hslid_round_02.png', text: '在线', color: Colors.GAIN };
}

/** What `personRow` shows of somebody; a list that has more to tell adds it. */
export function personRecord(person: Person) {
  const { name, hero_id, level, away } = person;
  const { light, text, color } = stateOf(person);
  return {
    head: m.st.GetHeroHeadRes(hero_id) ?? m.YMain.default_skin,
    name,
    line: {
      level: level === undefined ? false : `Lv.${level}`,
      ...(away !== undefined && { light: { skin: light, visible: true }, state: { text, color } }),
    },
  };
}
