import type { Rows } from '#src/Its/tables';
import { allProtection, attackRate, hpRate } from '../kit/attributes';
import { list } from '../kit/list';
import { passiveSkill, skillIcon } from '../kit/skills';

/** What heroes learn from what they wear, drive and inject: it only raises their attributes. */
export default {
  cfg_skillV2: {
    1901: {
      ...passiveSkill,
      name: '过载装甲',
      icon: skillIcon('overload'),
      desc: '装甲精炼过半后，受到的伤害降低。',
      cd: 0,
      permanent_attribute: [[allProtection, 300]],
    },
    1902: {
      ...passiveSkill,
      name: '同调',
      icon: skillIcon('gene_sync'),
      desc: '基因同调，生命与攻击提升。',
      cd: 0,
      permanent_attribute: list([hpRate, 200], [attackRate, 200]),
    },
  },
} satisfies Rows;
