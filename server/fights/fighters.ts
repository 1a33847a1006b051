import { type Payload, vorlane_pt } from '#messages';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { attrIdOf } from '#src/Const/RoleAttrMap';
import { fighterOf, type Member } from '../common/squad';

/** A fighter as the client will read it: with all fields. */
export type ReportFighter = vorlane_pt.Pt_WarHeroAtt;

/** Heroes of a side, the first one leads. Messages have him last. */
export const heroFighters = (st: Lookups, heroes: readonly Member[], side: 1 | 2): ReportFighter[] =>
  heroes.map((hero) => asRead(fighterOf(st, hero, side))).reverse();

/** Monsters by the tables; those without a row are left out. */
export const monsterFighters = (ids: readonly number[]): ReportFighter[] =>
  ids.flatMap((id) => monsterFighter(id) ?? []).reverse();

function monsterFighter(id: number): ReportFighter | undefined {
  const data = FightDataUtil.getMonsterData(id)?.baseData;
  if (!data) return undefined;
  const att_list = Object.entries(data).flatMap(([key, att_value]) => {
    const att_id = attrIdOf(key);
    return att_id && att_value ? { att_id, att_value } : [];
  });
  const skills = (of: readonly number[]) => of.map((cfg_skill_id) => ({ cfg_skill_id, lvl: 1 }));
  return asRead({
    heroatt: { hero_id: id, att_list },
    camp_type: 2,
    skill_items: skills(data.skillIds),
    p_skill_items: skills(data.skill_passive),
    hero_lvl: data.lvl,
  });
}

function asRead(fighter: Payload<ReportFighter>): ReportFighter {
  return vorlane_pt.Pt_WarHeroAtt.decode(vorlane_pt.Pt_WarHeroAtt.encode(fighter).finish());
}
