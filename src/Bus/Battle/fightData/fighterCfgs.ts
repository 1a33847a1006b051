import type { vorlane_pt } from '#messages';
import { type AttObj, fullAttributes, type IFighterBaseData } from '../ECS/Comps/FighterData';
import { host } from '../rules/FightHost';
import { attList2AttObj } from './attributes';
import type { SkillEntry } from './skillItems';

/** A hero as maps and fights take him; a monster of a report too. */
export interface IFighterCfg {
  readonly isLeader: boolean;
  /** Unique id of the hero; of another player the class. */
  readonly heroId: number;
  /** Row of the class; that of the monster in a report against monsters. */
  readonly clasId: number;
  readonly heroName: string;
  readonly lvl: number;
  /** 1 the player's side, 2 the other one. */
  readonly campType: number;
  /** Picture of the worn title. */
  readonly title: string;
  /** Name of the guild. */
  readonly orgName?: string;
  readonly attObj: AttObj;
  readonly move_speed: number;
  readonly fightPower: number;
  readonly skill_items: readonly SkillEntry[];
  readonly p_skill_items: readonly SkillEntry[];
  /** How his genes glow: class × 10000 + number of genes. */
  readonly geneUnlockId?: string | undefined;
  readonly wingId?: number;
  readonly petId?: number;
}

/** What is known of another player's squad besides the report. */
export interface EnemyTeamInfo {
  readonly playerInfo: { readonly hid: number; readonly titleId?: number };
  readonly heroMap: ReadonlyMap<number, EnemyHero>;
}

export interface EnemyHero {
  readonly name: string;
  readonly lvl: number;
  readonly geneUnlockLv?: number;
  readonly wingId?: number;
  readonly petId?: number;
}

/** Units a second of somebody whose speed nobody told. */
export const usualSpeed = 10;

/** The player's squad as the server sends it, the last one first: he leads. */
export function warHeroAtt2FighterCfg(heroes: readonly vorlane_pt.Pt_WarHeroAtt[]): IFighterCfg[] {
  return heroes.toReversed().flatMap((entry, place) => {
    const cfg = configure(entry, place);
    if (!cfg) return [];
    const { name = cfg.heroName, lvl = 0, power = 0, ...worn } = host.hero(cfg.heroId) ?? {};
    return { ...cfg, ...worn, heroName: name, lvl, fightPower: power, title: place === 0 ? host.title : '' };
  });
}

/** The other side of a report, the last one first; `team` tells about the heroes of another player. */
export function getFighterCfgs(
  fighters: readonly vorlane_pt.Pt_WarHeroAtt[],
  team?: EnemyTeamInfo,
): IFighterCfg[] {
  const { titleId } = team?.playerInfo ?? {};
  const title = host.st.getTitlePath(titleId) ?? '';
  return fighters.toReversed().flatMap((entry, place) => {
    const cfg = configure(entry, place);
    if (!cfg) return [];
    const { name = cfg.heroName, lvl = 0, geneUnlockLv, ...worn } = team?.heroMap.get(cfg.heroId) ?? {};
    return {
      ...cfg,
      ...worn,
      heroName: name,
      lvl: entry.hero_lvl || lvl,
      title: place === 0 ? title : '',
      geneUnlockId: geneUnlockLv === undefined ? undefined : host.glow(cfg.clasId, geneUnlockLv),
    };
  });
}

/** Attributes of a message as a fighter has them, in a record of its own. With `keepsNow` health and energy stay. */
export function getHeroFighterDataV3(
  classId: number,
  lvl: number,
  attObj: AttObj,
  keepsNow = false,
): IFighterBaseData {
  const { skill_initi: skillIds = [], skill_passive = [], radius = 0 } = host.st.GetHeroData(classId) ?? {};
  const data = { ...fullAttributes(attObj), lvl, radius, skillIds, skill_passive };
  if (keepsNow) return data;
  data.now_hp = data.hp;
  data.now_power = 0;
  return data;
}

function configure(entry: vorlane_pt.Pt_WarHeroAtt, place: number): IFighterCfg | undefined {
  const { heroatt, camp_type: campType, skill_items, p_skill_items } = entry;
  if (!heroatt) return undefined;
  const attObj = attList2AttObj(heroatt.att_list);
  return {
    isLeader: place === 0,
    heroId: heroatt.hid,
    clasId: heroatt.hero_id,
    heroName: String(place),
    lvl: 0,
    campType,
    title: '',
    attObj,
    move_speed: attObj.move_speed || usualSpeed,
    fightPower: 0,
    skill_items,
    p_skill_items,
  };
}
