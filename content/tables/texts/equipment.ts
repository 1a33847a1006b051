import { points, texts } from '../kit/texts';

export default texts({
  EQU_TITLE_STRONG: ['装备强化', '裝備強化', 'Strengthening'],
  EQU_STRONGATT: ['强化属性', '強化屬性', 'Strengthened attributes'],
  EQU_STRONGRULE: ['强化规则', '強化規則', 'Strengthening rules'],
  EQU_STRONGADD: ['强化附加', '強化附加', 'Bonuses'],
  EQU_TIP1: ['该部位尚未穿戴装备', '該部位尚未穿戴裝備', 'Nothing is worn here'],
  EQU_TIP2: [
    '角色达到{0}级后才能继续强化',
    '角色達到{0}級後才能繼續強化',
    'Reach level {0} to strengthen further',
  ],
  EQU_TIP3: ['请先穿戴该部位的装备', '請先穿戴該部位的裝備', 'Put on a piece for this slot first'],
  EQU_PARTS: [
    '装备部位,宠物,头盔,衣服,护腿,鞋子,主武器,装甲,护腕,项链,戒指,耳环,副武器',
    '裝備部位,寵物,頭盔,衣服,護腿,鞋子,主武器,裝甲,護腕,項鍊,戒指,耳環,副武器',
    'Slot,Pet,Helmet,Jacket,Leg guards,Boots,Main weapon,Mecha armour,Wrist guards,Necklace,Ring,Earrings,Second weapon',
  ],
  EQU_EQUIPNOTICE: ['需求等级：{0}{1}级', '需求等級：{0}{1}級', 'Required: {0} {1}'],
  EQU_ATT_BASE: ['基本属性', '基本屬性', 'Base attributes'],
  EQU_ATT_STRONG: ['强化属性', '強化屬性', 'Strengthened attributes'],
  EQU_ATT_PROFECT: ['极品属性', '極品屬性', 'Masterwork attributes'],
  EQU_SKILL: ['技能效果', '技能效果', 'Skill effects'],
  EQU_ACESS: ['获得途径', '獲得途徑', 'Where to get it'],
  EQU_EPITHET_ACTIVATED: ['激活属性', '啟用屬性', 'Once unlocked'],
  EQU_EPITHET_WEAR: ['穿戴属性', '穿戴屬性', 'While worn'],
  EQU_GENE_LEVEL: ['等级属性', '等級屬性', 'Level attributes'],
  EQU_GENE_STAR: ['星级属性', '星級屬性', 'Star attributes'],
  EQU_GENE_DES: ['基因效果', '基因效果', 'Gene effect'],
  EQU_GENE_MATCH: ['适配基因', '適配基因', 'Matching genes'],

  PERSON_RULE: ['规则说明', '規則說明', 'Rules'],
  PERSON_RULE_DES_1: [
    points(
      '精炼可为装甲随机提升属性。',
      '每次精炼都会提升精炼度，达到100%后无法继续精炼，需合成更高阶的装甲。',
      '高阶装甲带有特殊技能。',
    ),
    points(
      '精煉可為裝甲隨機提升屬性。',
      '每次精煉都會提升精煉度，達到100%後無法繼續精煉，需合成更高階的裝甲。',
      '高階裝甲帶有特殊技能。',
    ),
    points(
      'Refining raises attributes of the armour at random.',
      'Every refining raises its percentage; at 100% only a higher tier of armour takes you further.',
      'Higher tiers carry special skills.',
    ),
  ],
  PERSON_RULE_DES_2: [
    points('使用试剂可永久提升全体角色的属性。', '每种试剂的使用次数有上限，军衔越高，上限越高。'),
    points('使用試劑可永久提升全體角色的屬性。', '每種試劑的使用次數有上限，軍銜越高，上限越高。'),
    points(
      'Every use of a reagent raises the attributes of all heroes for good.',
      'The number of uses is limited; a higher military rank raises the limit.',
    ),
  ],
  PERSON_OUT_MECHA: [
    '旧时代兵工厂留下的外骨骼装甲，能提升穿戴者造成的伤害，并降低受到的伤害。',
    '舊時代兵工廠留下的外骨骼裝甲，能提升穿戴者造成的傷害，並降低受到的傷害。',
    'An exoskeleton from the old arsenals: its wearer hits harder and takes less damage.',
  ],

  FORGE_RULE: ['规则说明', '規則說明', 'Rules'],
  FORGE_RULE_DES_1: [
    points(
      "强化可提升该部位装备的属性，更换装备后[color='#62E643']强化等级全部保留[-]。",
      '角色等级越高，可强化的等级上限越高。',
    ),
    points(
      "強化可提升該部位裝備的屬性，更換裝備後[color='#62E643']強化等級全部保留[-]。",
      '角色等級越高，可強化的等級上限越高。',
    ),
    points(
      "Strengthening raises the attributes of a slot; a new piece there [color='#62E643']keeps the whole level[-].",
      'Higher hero levels allow higher strengthening levels.',
    ),
  ],
  FORGE_RULE_DES_2: [
    points(
      '消耗材料可提升套装部位的等级，等级越高，消耗越多。',
      '同组部位达到相同等级后组成套装，件数足够即可激活套装属性。',
      '拆解套装部位会返还全部升级材料。',
    ),
    points(
      '消耗材料可提升套裝部位的等級，等級越高，消耗越多。',
      '同組部位達到相同等級後組成套裝，件數足夠即可啟用套裝屬性。',
      '拆解套裝部位會返還全部升級材料。',
    ),
    points(
      'Materials raise the level of a suit piece; higher levels cost more.',
      'Pieces of one group at the same level form a set, and enough of them wake its bonuses.',
      'Taking a piece apart returns all that it has cost.',
    ),
  ],
  FORGE_RULE_DES_3: [
    points(
      '消耗材料可打造武器。',
      '打造白色以上品质时，还需消耗一件同部位、低一档品质的武器。',
      '品质越高，极品属性条数越多。',
    ),
    points(
      '消耗材料可打造武器。',
      '打造白色以上品質時，還需消耗一件同部位、低一檔品質的武器。',
      '品質越高，極品屬性條數越多。',
    ),
    points(
      'Weapons are forged from materials.',
      'Above white quality, a weapon of the same slot and the quality below is used up too.',
      'Higher quality brings more masterwork attributes.',
    ),
  ],
  FORGE_RULE_DES_4: [
    points(
      '三件同品质的首饰可打造一件更高品质的首饰。',
      '打造顶级品质还需消耗核心材料。',
      '首饰独有的极品属性会随品质提升。',
    ),
    points(
      '三件同品質的首飾可打造一件更高品質的首飾。',
      '打造頂級品質還需消耗核心材料。',
      '首飾獨有的極品屬性會隨品質提升。',
    ),
    points(
      'Three pieces of jewellery of one quality make one of the next.',
      'The top qualities also need core materials.',
      'Jewellery has masterwork attributes of its own, which grow with its quality.',
    ),
  ],

  RECYCLE_RULE: ['回收规则', '回收規則', 'Recycling rules'],
  RECYCLE_RULED_DES_1: [
    points(
      '回收多余的装备可获得回收值，装备越好，回收值越多。',
      '回收等级提升后，全体角色永久获得属性。',
      '回收的装备无法找回，请谨慎选择。',
    ),
    points(
      '回收多餘的裝備可獲得回收值，裝備越好，回收值越多。',
      '回收等級提升後，全體角色永久獲得屬性。',
      '回收的裝備無法找回，請謹慎選擇。',
    ),
    points(
      'Spare equipment turns into recycling points; better pieces give more.',
      'Each recycling level raises the attributes of all heroes for good.',
      'Recycled pieces are gone for good, so choose with care.',
    ),
  ],
});
