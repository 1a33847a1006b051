import { pictures } from './kit/Drawing';
import { each, freeIcon } from './kit/icons';
import type { Material } from './palette';

const of = (material: Material) => (name: string) => freeIcon(name, material);

/** Signs of the screens that the main screen leads to. */
pictures('uiRes/main-view', {
  /** What makes heroes stronger. */
  ...each(
    {
      armour: 'battle-mech',
      bag: 'knapsack',
      blood: 'droplets',
      crafting: 'gear-hammer',
      drones: 'delivery-drone',
      mounts: 'jeep',
      reagents: 'erlenmeyer',
      refits: 'mechanic-garage',
      settings: 'cog',
      souls: 'heart-beats',
      stones: 'rupee',
      suits: 'chest-armor',
      tactics: 'chess-knight',
      talents: 'muscle-up',
    },
    of('iron'),
  ),
  /** What one plays, and with whom. */
  ...each(
    {
      achievements: 'trophy',
      bounties: 'wanted-reward',
      chat: 'conversation',
      experience: 'brain',
      invitation: 'megaphone',
      jungle: 'jungle',
      lair: 'subway',
      neutral: 'brute',
      party: 'walkie-talkie',
      pet: 'sitting-dog',
      squad: 'backup',
      titles: 'ribbon-medal',
      tower: 'elevator',
      trial: 'graduate-cap',
      waves: 'shambling-zombie',
      world_boss: 'giant',
    },
    of('bone'),
  ),
  /** What is offered. */
  ...each(
    {
      appraisal: 'magnifying-glass',
      corps: 'podium',
      experience_card: 'id-card',
      level_rewards: 'podium-winner',
      money_tree: 'fruit-tree',
      mystery_shop: 'caravan',
      recharge: 'wallet',
      supplies: 'parachute',
      survey: 'papers',
      vip: 'laurel-crown',
    },
    of('brass'),
  ),
});
