import { points, texts } from '../kit/texts';

export default texts({
  GENE_TITLE: ['基因组', '基因組', 'Genome'],
  GENE_LIMIT_JOB: ['限定职业：', '限定職業：', 'Class: '],
  GENE_COMMON: ['通用', '通用', 'Any'],
  GENE_LIMIT_LV: ['注射等级：{0}级', '注射等級：{0}級', 'Injection level: {0}'],
  GENE_SKILL_TYPE: [
    '技能类型,普通攻击,主动技能,被动技能',
    '技能類型,普通攻擊,主動技能,被動技能',
    'Skill type,Basic attack,Active skill,Passive skill',
  ],
  GENE_GRADE: ["[color='#7bcc25']可进化[-]", "[color='#7bcc25']可進化[-]", "[color='#7bcc25']Can evolve[-]"],
  GENE_GRADE_NONE: [
    "[color='#cc3a1d']不可进化[-]",
    "[color='#cc3a1d']不可進化[-]",
    "[color='#cc3a1d']Cannot evolve[-]",
  ],
  GENE_RULE: ['规则说明', '規則說明', 'Rules'],
  GENE_RULE_DES_1: [
    points(
      '将基因注射到角色的注射槽中，角色会获得基因的属性和技能。',
      '专属基因只能由对应职业注射，每个角色最多3个；通用基因不限职业。',
      '替换下来的基因会回到基因组存储，等级和星级不变。',
    ),
    points(
      '將基因注射到角色的注射槽中，角色會獲得基因的屬性和技能。',
      '專屬基因只能由對應職業注射，每個角色最多3個；通用基因不限職業。',
      '替換下來的基因會回到基因組存儲，等級和星級不變。',
    ),
    points(
      'A gene injected into a slot gives the hero its attributes and its skill.',
      'Class genes fit one class only, three to a hero; common genes fit every hero.',
      'A replaced gene returns to the gene store with its level and stars.',
    ),
  ],
  GENE_RULE_DES_2: [
    points(
      '消耗材料可逐个解锁角色的注射槽，解锁需要角色达到指定等级。',
      '每解锁两个注射槽，激活一项职业天赋。',
    ),
    points(
      '消耗材料可逐個解鎖角色的注射槽，解鎖需要角色達到指定等級。',
      '每解鎖兩個注射槽，啟用一項職業天賦。',
    ),
    points(
      "Materials open a hero's gene slots one by one; each needs a certain hero level.",
      'Every second slot wakes a talent of the class.',
    ),
  ],
  GENE_RULE_DES_3: [
    points(
      '消耗材料和金币可提升已注射基因的等级，等级越高，属性和技能伤害越高。',
      '基因等级受角色等级限制。',
      '开启快速强化后，一次最多提升10级。',
    ),
    points(
      '消耗材料和金幣可提升已注射基因的等級，等級越高，屬性和技能傷害越高。',
      '基因等級受角色等級限制。',
      '開啟快速強化後，一次最多提升10級。',
    ),
    points(
      'Materials and gold raise the level of an injected gene, and with it its attributes and skill damage.',
      "The hero's level limits the level of the genes.",
      'Fast evolution raises up to 10 levels at a time.',
    ),
  ],
  GENE_RULE_DES_4: [
    points('消耗同名基因、其他基因和材料可提升基因的星级。', '星级越高，基因技能的等级越高。'),
    points('消耗同名基因、其他基因和材料可提升基因的星級。', '星級越高，基因技能的等級越高。'),
    points(
      'Copies of a gene, other genes and materials raise its stars.',
      'More stars mean a higher skill level.',
    ),
  ],
  GENE_RULE_DES_5: [
    points(
      '向注射槽注入亲和材料可提升该槽位的亲和等级。',
      '亲和等级属于槽位，更换基因后依然有效。',
      '亲和等级越高，槽位属性和基因的等级属性越高。',
    ),
    points(
      '向注射槽注入親和材料可提升該槽位的親和等級。',
      '親和等級屬於槽位，更換基因後依然有效。',
      '親和等級越高，槽位屬性和基因的等級屬性越高。',
    ),
    points(
      'Affinity materials raise the affinity of a gene slot.',
      'Affinity belongs to the slot and stays when the gene is replaced.',
      'Higher affinity strengthens the slot and the level attributes of its gene.',
    ),
  ],

  BLOOD_RULE: ['血脉规则', '血脈規則', 'Bloodline rules'],
  BLOOD_RULE_DES_1: [
    points(
      '消耗材料可提升血脉等级，获得的属性对全体角色生效。',
      '达到当前阶的最高级后可以升阶，升阶会提升血脉技能。',
    ),
    points(
      '消耗材料可提升血脈等級，獲得的屬性對全體角色生效。',
      '達到當前階的最高級後可以升階，升階會提升血脈技能。',
    ),
    points(
      'Materials raise a bloodline, whose attributes serve all heroes.',
      'At the top of a rank it can rise to the next, which strengthens its skill.',
    ),
  ],
  BLOOD_UP_LABEL_TEXT_1: ['升阶', '升階', 'Rank up'],
  BLOOD_UP_LABEL_TEXT_2: ['升级', '升級', 'Level up'],
  BLOOD_UP_LEVEL_RANK: ['阶', '階', ' rank, '],
  BLOOD_UP_LEVEL: ['级', '級', ' level'],
  BLOOD_UP_LEVEL_COST_HEAD: ['升级所需材料', '升級所需材料', 'Materials'],
  BLOOD_UP_LEVEL_FULL: ['已满级', '已滿級', 'Highest level'],
  BLOOD_UP_LEVEL_FULL_1: ['已达到最高等级', '已達到最高等級', 'The highest level is reached'],
  BLOOD_UP_RULE_HEAD: ['规则说明', '規則說明', 'Rules'],
});
