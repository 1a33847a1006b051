import { fightPower } from '#src/Bus/Common/growth/fightPower';
import { multiplied, panelValue } from '#src/Bus/Common/growth/panelValues';
import type { Pairs } from '#src/Its/Goods';
import { hp, nowHp, violent } from '../../content/tables/kit/attributes';
import type { Skills } from '../game/Feature';
import type { Game } from '../game/Game';
import type { HeroRecord, PlayerRecord } from '../game/PlayerRecord';

/** What a hero is worth: in his panel, in fights, in rankings. */
export interface HeroStrength {
  /** Every attribute, those of 0 too. */
  readonly attributes: ReadonlyMap<number, number>;
  readonly skills: Skills;
  readonly power: number;
}

/** Adds up what all features give a hero, from the tables' start values on. */
export function strengthOf(
  { st, features }: Pick<Game, 'st' | 'features'>,
  player: PlayerRecord,
  hero: HeroRecord,
): HeroStrength {
  const rows = [...st.getAttribute().values()];
  const attributes = new Map(rows.map(({ id, initial = 0 }) => [id, initial]));
  const total = (id: number) => attributes.get(id) ?? 0;
  const add = (pairs: Pairs = []) => {
    for (const [id, more] of pairs) attributes.set(id, total(id) + more);
  };

  const shares = features.flatMap(({ strength }) => strength ?? []);
  for (const share of shares) add(share.attributes(player, hero, st));
  const skills = shares.flatMap((share) => share.skills?.(player, hero, st) ?? []);
  for (const [skill] of skills) add(st.getSkillItem(skill)?.permanent_attribute);
  for (const { id, zeor_judge } of rows) if (zeor_judge && total(id) < 0) attributes.set(id, 0);

  for (const { sum, base, rate } of multiplied) {
    const whole = total(base) + total(sum);
    attributes.set(base, whole);
    attributes.set(sum, panelValue(whole, total(rate)));
  }
  attributes.set(nowHp, total(hp));
  const start = st.getRoleSumAttr(violent)?.initial ?? 0;
  return { attributes, skills, power: fightPower([...attributes, [violent, -start]]) };
}
