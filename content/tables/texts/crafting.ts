import { points, texts } from '../kit/texts';

export default texts({
  COMPOSE_EQUIP_RULE: ['装备合成', '裝備合成', 'Equipment crafting'],
  COMPOSE_EQUIP_RULE_DES_1: [
    points(
      '合成需要三件相同品质、相同部位的装备。',
      '穿戴中的装备需先卸下。',
      '合成的装备会随机获得三条属性。',
    ),
    points(
      '合成需要三件相同品質、相同部位的裝備。',
      '穿戴中的裝備需先卸下。',
      '合成的裝備會隨機獲得三條屬性。',
    ),
    points(
      'Crafting takes three pieces of the same quality and slot.',
      'Worn pieces must be taken off first.',
      'The new piece gets three random attributes.',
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
