/*
 * Supplies the labels and rules for crafting and forging, each as simplified Chinese, traditional
 * Chinese and English, with nothing computed or filled in.
 */
import { points, texts } from '../kit/texts';

/**
 * The order of the three strings decides the language, so none may be left out or swapped. The
 * three pieces that crafting takes are plain words in each version of the rules and must be
 * changed in all of them. The English COMPOSE_ALL_ROLE ends in a colon and a space, which the
 * Chinese ones lack.
 */
export default texts({
  COMPOSE_EQUIP_RULE: ['装备合成', '裝備合成', 'Equipment crafting'],
  COMPOSE_EQUIP_RULE_DES_1: [
    points(
      '合成需要三件等级、品质、部位都相同的装备。',
      '穿戴中的装备需先卸下。',
      '品质越高，随机属性越多。',
    ),
    points(
      '合成需要三件等級、品質、部位都相同的裝備。',
      '穿戴中的裝備需先卸下。',
      '品質越高，隨機屬性越多。',
    ),
    points(
      'Crafting takes three pieces of the same level, quality and slot.',
      'Worn pieces must be taken off first.',
      'The higher its quality, the more random attributes the new piece gets.',
    ),
  ],
  COMPOSE_ALL_ROLE: ['全体角色', '全體角色', 'All heroes: '],
  COMPOSE_HAS_ACTIVE: ['已激活', '已啟用', 'Activated'],
  COMPOSE_NOT_ACTIVE: ['未激活', '未啟用', 'Not activated'],
  COMPOSE_SYSTEM_NOT_OPEN: ['合成系统尚未开放', '合成系統尚未開放', 'Crafting is not open yet'],
  COMPOSE_SELECT_EQUIP: ['请先选择要合成的装备', '請先選擇要合成的裝備', 'Choose what to craft first'],
  COMPOSE_WING_ATTR: ['装甲属性', '裝甲屬性', 'Armour attributes'],
  COMPOSE_RIDE_ATTR: ['座驾属性', '座駕屬性', 'Vehicle attributes'],
  COMPOSE_WING_SKILL: ['装甲技能', '裝甲技能', 'Armour skills'],
  COMPOSE_RIDE_SKILL: ['座驾技能', '座駕技能', 'Vehicle skills'],
  COMPOSE_MATIRIAL: ['合成材料', '合成材料', 'Materials'],
  COMPOSE_WING_RULE: ['装甲合成', '裝甲合成', 'Armour crafting'],
  COMPOSE_ITEM_RULE: ['道具合成', '道具合成', 'Item crafting'],

  COMPOSEFORGE: ['装备打造', '裝備打造', 'Forging'],
  COMPOSEFORGE_TITLE_1: ['战备打造', '戰備打造', 'Combat gear'],
  COMPOSEFORGE_TITLE_2: ['首饰打造', '首飾打造', 'Accessories'],
});
