import { points, texts } from '../kit/texts';

export default texts({
  RIDE_RULE: ['规则说明', '規則說明', 'Rules'],
  RIDE_RULE_DES_1: [
    points(
      '激活座驾可永久提升全体角色的属性，多辆座驾的属性可以叠加。',
      '座驾技能对全体角色生效。',
      '驾驶座驾时，移动速度大幅提升。',
    ),
    points(
      '啟用座駕可永久提升全體角色的屬性，多輛座駕的屬性可以疊加。',
      '座駕技能對全體角色生效。',
      '駕駛座駕時，移動速度大幅提升。',
    ),
    points(
      'Every activated vehicle raises the attributes of all heroes for good, and they add up.',
      'Vehicle skills serve all heroes.',
      'Driving makes your squad move much faster.',
    ),
  ],
  RIDE_RULE_DES_2: [
    points(
      '消耗道具可提升驾驶精通等级，并提升全体角色的属性。',
      '精通等级越高，所有已激活座驾的基础属性越高。',
      '激活的座驾越多，属性越高，精通等级的上限也越高。',
    ),
    points(
      '消耗道具可提升駕駛精通等級，並提升全體角色的屬性。',
      '精通等級越高，所有已啟用座駕的基礎屬性越高。',
      '啟用的座駕越多，屬性越高，精通等級的上限也越高。',
    ),
    points(
      'Items raise your driving mastery and the attributes of all heroes.',
      'Higher mastery raises the base attributes of every activated vehicle.',
      'More activated vehicles mean more attributes and a higher cap on mastery.',
    ),
  ],
  RIDE_RULE_DES_3: [
    points(
      '消耗道具可提升角色座驾的改装等级。',
      '不同角色的改装效果各不相同。',
      '拥有的座驾越多，改装等级的上限越高。',
    ),
    points(
      '消耗道具可提升角色座駕的改裝等級。',
      '不同角色的改裝效果各不相同。',
      '擁有的座駕越多，改裝等級的上限越高。',
    ),
    points(
      "Items raise the refit level of a hero's vehicle.",
      "Every hero's refit has effects of its own.",
      'Owning more vehicles raises the cap on refit levels.',
    ),
  ],
  RIDE_MASTER_CONDITION: [
    "[color='#FFFFFF']再激活[-][color='#E63232']{0}[-][color='#FFFFFF']辆座驾后可继续升级[-]",
    "[color='#FFFFFF']再啟用[-][color='#E63232']{0}[-][color='#FFFFFF']輛座駕後可繼續升級[-]",
    "[color='#FFFFFF']Activate [-][color='#E63232']{0}[-][color='#FFFFFF'] more vehicles to go on[-]",
  ],

  SOUL_EQUIP: ['魂械', '魂械', 'Soul Machines'],
  SOUL_EQUIP_UPGRADE_SUCCESS: ['魂械升级成功', '魂械升級成功', 'Soul machine upgraded'],
  SOUL_EQUIP_UPGRADE_DESC: ['魂械说明', '魂械說明', 'About soul machines'],
  SOUL_EQUIP_UPGRADE_DESC_TITLE: ['魂械说明', '魂械說明', 'About soul machines'],
  SOUL_EQUIP_UPGRADE_DESC_INFO: [
    points('魂械达到1级后，激活属性加成。', '达到指定等级后激活技能，等级越高，技能等级越高。'),
    points('魂械達到1級後，啟用屬性加成。', '達到指定等級後啟用技能，等級越高，技能等級越高。'),
    points(
      'A soul machine at level 1 gives its attribute bonus.',
      'Certain levels wake its skills; higher levels raise them.',
    ),
  ],
});
