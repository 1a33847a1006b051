import type { Rows } from '#src/Its/tables';
import { moveSpeed } from './kit/attributes';
import { bodies } from './kit/bodies';
import { highestLevel } from './kit/promotion';
import { series } from './kit/series';
import { heard } from './kit/sounds';

const all = Object.values(bodies);
/** What the kinds of fighters are good at. */
const features = { 1: '皮实耐打', 2: '动作敏捷', 5: '远距离攻击' } as const;

export default {
  /** Classes that monsters borrow body and skills from. */
  cfg_hero: Object.fromEntries(
    all.map(({ id, name, type, radius, speed, skills, passives }) => [
      id,
      {
        name,
        type,
        role_feature: features[type],
        model_id: id,
        radius,
        attribute: [[moveSpeed, speed]],
        skill_initi: [...skills],
        ...(passives && { skill_passive: [...passives] }),
      },
    ]),
  ),

  cfg_mode: Object.fromEntries(
    all.map(({ id, model, voice: [attack, skill, dead] }) => [
      id,
      {
        url: `${model}.lh`,
        headicon: `head_${model}.png`,
        bodyTextureUrl: `${model}.png`,
        sound: heard({ attack, skill, dead }),
      },
    ]),
  ),

  /** Levels add nothing. */
  cfg_monsterexp: series(1, highestLevel, () => ({ attribute: [] })),
} satisfies Rows;
