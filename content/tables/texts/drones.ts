import { points, texts } from '../kit/texts';

export default texts({
  ASSASSIN_TITLE: ['无人机', '無人機', 'Drones'],
  ASSASSIN_UPGRADE: ['{0}阶改装', '{0}階改裝', 'Modification {0}, '],
  ASSASSIN_LEVEL: ['{0}级', '{0}級', 'level {0}'],
  ASSASSIN_NEXT_TIP: [
    '再改装{0}级后可突破至{1}阶改装',
    '再改裝{0}級後可突破至{1}階改裝',
    '{0} more levels open modification {1}',
  ],
  ASSASSIN_PROBILITY: ['当前改装成功率：{0}%', '當前改裝成功率：{0}%', 'Chance of success: {0}%'],
  ASSASSIN_NOT_ACTIVE: ['未激活', '未啟用', 'Not activated'],
  ASSASSIN_MAX: ['已满级', '已滿級', 'Highest level'],
  ASSASSIN_EQUIP_FIRST: ['装备第一无人机', '裝備第一無人機', 'Equip the first drone'],
  ASSASSIN_EQUIP_SECOND: ['装备第二无人机', '裝備第二無人機', 'Equip the second drone'],
  ASSASSIN_EQUIP_THIRD: ['装备第三无人机', '裝備第三無人機', 'Equip the third drone'],
  ASSASSIN_FIRST: ['第一无人机', '第一無人機', 'First drone'],
  ASSASSIN_SECOND: ['第二无人机', '第二無人機', 'Second drone'],
  ASSASSIN_THIRD: ['第三无人机', '第三無人機', 'Third drone'],
  ASSASSIN_EQUIP: ['装备', '裝備', 'Equip'],
  ASSASSIN_UN_EQUIP: ['卸下', '卸下', 'Remove'],
  ASSASSIN_REPLACE: ['更换', '更換', 'Replace'],
  ASSASSIN_NOT_LOCK_NOW: ['尚未解锁', '尚未解鎖', 'Locked'],
  ASSASSIN_LOCK_LEVEL: ['角色达到{0}级解锁', '角色達到{0}級解鎖', 'Opens at hero level {0}'],
  ASSASSIN_NOT_EQUIP_NOW: ['尚未装备', '尚未裝備', 'Nothing equipped'],
  ASSASSIN_SELECT_EQUIP_TIP: [
    '点击右侧按钮选择无人机',
    '點擊右側按鈕選擇無人機',
    'Tap the button on the right to choose a drone',
  ],
  ASSASSIN_HAS_ACTIVE: ['已激活', '已啟用', 'Activated'],
  ASSASSIN_HAS_EQUIP: ['已装备', '已裝備', 'Equipped'],
  ASSASSIN_ALL_ROLE: ['全体角色', '全體角色', 'All heroes: '],
  ASSASSIN_CONSTRUCT: ['改装', '改裝', 'Modify'],
  ASSASSIN_UPGRADE_LEVEL: ['突破', '突破', 'Break through'],
  ASSASSIN_SELECT_TIP: ['请先选择改装材料', '請先選擇改裝材料', 'Choose the materials first'],
  ASSASSIN_CONSTRUCT_SUCCESS: ['改装成功', '改裝成功', 'Modification complete'],
  ASSASSIN_ACTIVE_SUCCESS: ['激活成功', '啟用成功', 'Drone activated'],
  ASSASSIN_NOTICE_1: [
    '无人机属性对全体角色生效，技能需装备后生效',
    '無人機屬性對全體角色生效，技能需裝備後生效',
    'Drone attributes serve all heroes, skills only once equipped',
  ],
  ASSASSIN_NOTICE_2: ['改装属性对全体角色生效', '改裝屬性對全體角色生效', 'Modifications serve all heroes'],
  ASSASSIN_NOTICE_3: [
    '与玩家对战时，无人机按装备顺序释放技能',
    '與玩家對戰時，無人機按裝備順序釋放技能',
    'Against players, drones fire in the order of their slots',
  ],

  ASSASSIN_RULE: ['无人机', '無人機', 'Drones'],
  ASSASSIN_RULE_DES_1: [
    points(
      '激活无人机可永久提升全体角色的属性，多架无人机的属性可以叠加。',
      '与玩家对战时，已装备的无人机会按装备顺序释放技能。',
    ),
    points(
      '啟用無人機可永久提升全體角色的屬性，多架無人機的屬性可以疊加。',
      '與玩家對戰時，已裝備的無人機會按裝備順序釋放技能。',
    ),
    points(
      'Every activated drone raises the attributes of all heroes for good, and they add up.',
      'Against players, equipped drones fire their skills in the order of their slots.',
    ),
  ],
  ASSASSIN_RULE_DES_2: [
    points(
      '使用改装箱可提升无人机的等级，并提升全体角色的属性。',
      '每次改装最多放入5个改装箱，改装箱越高级，成功率越高。',
      '达到本阶的最高级后，消耗突破材料可进入下一阶，并提升技能等级。',
    ),
    points(
      '使用改裝箱可提升無人機的等級，並提升全體角色的屬性。',
      '每次改裝最多放入5個改裝箱，改裝箱越高級，成功率越高。',
      '達到本階的最高級後，消耗突破材料可進入下一階，並提升技能等級。',
    ),
    points(
      "Modification boxes raise a drone's level and the attributes of all heroes.",
      'Each modification takes up to 5 boxes; better boxes raise the chance of success.',
      'At the top of a stage, a break-through material opens the next one and raises the skill level.',
    ),
  ],
});
