import { baseAttack, baseDefense, baseHp, trueDamage } from './attributes';
import { strength } from './growth';

/** Health, attack, defence and true damage of what a newcomer meets. */
const weights = {
  walker: [260, 60, 10, 10],
  hound: [220, 70, 8, 10],
  elite: [800, 80, 15, 20],
  boss: [3200, 130, 30, 30],
} as const;
export type Weight = keyof typeof weights;

/**
 * An enemy for squads of a hero level, health first. `health` and `blows` fit it to the number of heroes, `more`
 * raises all it has.
 */
export function enemy(weight: Weight, level: number, health = 1, blows = 1, more = 1): [number, number][] {
  const growth = (more * strength(level)) / strength(1);
  const [life, attack, defense, pierce] = weights[weight];
  return [
    [baseHp, Math.round(life * growth * health)],
    [baseAttack, Math.round(attack * growth * blows)],
    [baseDefense, Math.round(defense * growth)],
    [trueDamage, Math.round(pierce * growth * blows)],
  ];
}

/** What a fight with a shared boss is made for: so many squads of a level, so many seconds. */
export const sharedBoss = (
  level: number,
  { seats, seconds }: { readonly seats: number; readonly seconds: number },
): [number, number][] => [
  [baseHp, Math.round(0.15 * strength(level) * seats * seconds)],
  ...enemy('boss', level).slice(1),
];
