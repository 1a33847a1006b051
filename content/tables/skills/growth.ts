import type { Rows } from '#src/Its/tables';
import { allDamage, allProtection } from '../kit/attributes';
import { passiveSkill, skillIcon } from '../kit/skills';

/** What armour teaches, one skill for each shape. */
const refined = (name: string, icon: string, does: string, raises: [number, number]) => ({
  ...passiveSkill,
  name,
  icon: skillIcon(icon),
  desc: `精炼过半后，${does}`,
  cd: 0,
  permanent_attribute: [raises],
});

/** What heroes learn from what they wear, drive and inject: it only raises their attributes. */
export default {
  cfg_skillV2: {
    1901: refined('过载装甲', 'overload', '受到的伤害降低1%。', [allProtection, 100]),
    1903: refined('托举', 'spare_hands', '造成的伤害提高1.5%。', [allDamage, 150]),
    1904: refined('环护', 'halo', '受到的伤害降低2%。', [allProtection, 200]),
  },
} satisfies Rows;
