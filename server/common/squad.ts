import type { Payload, vorlane_pt } from '#messages';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Game } from '../game/Game';
import type { HeroRecord, PlayerRecord } from '../game/PlayerRecord';
import { type HeroStrength, strengthOf } from './strength';

/** A hero with his place in the team, from 1, and what he is worth. */
export interface Member extends HeroStrength {
  readonly hero: HeroRecord;
  readonly index_id: number;
}

/** Kind of skill that nobody casts. */
const passive = 2;

/** The hero of that id; a request for any other is refused. */
export function heroOf({ heroes }: PlayerRecord, hid: number): HeroRecord {
  const hero = heroes.find(({ id }) => id === hid);
  if (!hero) throw new Refusal(ErrorCode.BAD_REQUEST);
  return hero;
}

/** The player's heroes in team order. */
export function squadOf(game: Pick<Game, 'st' | 'features'>, player: PlayerRecord): Member[] {
  return player.heroes.map((hero, index) => ({
    hero,
    index_id: index + 1,
    ...strengthOf(game, player, hero),
  }));
}

export function powerOf(squad: readonly Member[]): number {
  return squad.reduce((sum, { power }) => sum + power, 0);
}

/** Tells whether two squads have the same heroes with the same attributes. */
export function isAlike(squad: readonly Member[], other: readonly Member[] = []): boolean {
  return (
    squad.length === other.length &&
    squad.every(({ hero, attributes }, i) => {
      const its = other[i];
      return (
        hero.id === its?.hero.id && [...attributes].every(([id, value]) => value === its.attributes.get(id))
      );
    })
  );
}

export function listAttributes({ attributes }: HeroStrength): Payload<vorlane_pt.Pt_AttList>[] {
  return Array.from(attributes, ([att_id, att_value]) => ({ att_id, att_value }));
}

/** A hero's attributes among those of the squad. */
export function attributeRecord(member: Member): Payload<vorlane_pt.Pt_HeroAttList> {
  const { hero, index_id } = member;
  return { hid: hero.id, hero_id: hero.hero_id, index_id, att_list: listAttributes(member) };
}

/** A hero as fights take him: on side 1, the player's own, or on side 2. */
export function fighterOf(st: Lookups, member: Member, camp_type = 1): Payload<vorlane_pt.Pt_WarHeroAtt> {
  const isPassive = ({ cfg_skill_id }: { cfg_skill_id: number }) =>
    st.getSkillItem(cfg_skill_id)?.skill_type === passive;
  const skills = member.skills.map(([cfg_skill_id, lvl, extra_hurt = 0]) => ({
    cfg_skill_id,
    lvl,
    extra_hurt,
  }));
  return {
    heroatt: attributeRecord(member),
    camp_type,
    skill_items: skills.filter((skill) => !isPassive(skill)),
    p_skill_items: skills.filter(isPassive),
    hero_lvl: member.hero.grade,
  };
}
