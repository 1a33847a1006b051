/*
 * Supplies the rule texts for boss fights and the party trial in simplified Chinese, traditional
 * Chinese and English. The weekly assists and the sweep level come from the shared promises and
 * are filled in when the module loads, so one change there reaches all three languages.
 */
import { assistsAWeek, sweepLevel } from '../kit/promises';
import { points, texts } from '../kit/texts';

/**
 * Rules given through points are lists, one argument to a rule, and the three languages keep the
 * same rules in the same order; a rule added to one belongs in the others too. TRIAL_DESC is a
 * single string instead and breaks its lines with <br>. Its nine exams and the S that opens the
 * next one are written out in words, so unlike assistsAWeek and sweepLevel they don't follow any
 * constant and need changing in every language.
 */
export default texts({
  NEU_TIP_DESC: [
    '首领死亡后，按伤害排名发放奖励',
    '首領死亡後，按傷害排名發放獎勵',
    'Rewards follow the damage ranking once the boss is dead',
  ],
  NEU_FIRST_DESC: ['伤害第一名奖励', '傷害第一名獎勵', 'Reward for the most damage'],
  NEU_SEC_DESC: ['伤害第二名奖励', '傷害第二名獎勵', 'Reward for the second place'],
  NEU_OTHER_DESC: ['其他参与者奖励', '其他參與者獎勵', 'Reward for everybody else'],

  TRIAL_RULE: ['组队试炼', '組隊試煉', 'Party Trial'],
  TRIAL_DESC: [
    '试炼共有九考，建议组队挑战。<br>用时越短评价越高，奖励越好。<br>获得S级评价后开启下一考。',
    '試煉共有九考，建議組隊挑戰。<br>用時越短評價越高，獎勵越好。<br>獲得S級評價後開啟下一考。',
    'The trial has nine exams, best taken as a party.<br>Each is graded from D to S; better grades bring better rewards.<br>An S opens the next exam.',
  ],
  TRIAL_DESC_2: [
    points(
      '再次进入时，直接跳过已经通过的考核。',
      '组队时，以通过考核最少的队员为准。',
      `每周前${assistsAWeek}次助战可为兵团增加资金，中途离开不算。`,
    ),
    points(
      '再次進入時，直接跳過已經通過的考核。',
      '組隊時，以通過考核最少的隊員為準。',
      `每週前${assistsAWeek}次助戰可為兵團增加資金，中途離開不算。`,
    ),
    points(
      'Later entries skip the exams that you have passed.',
      'A party counts the member who has passed the fewest exams.',
      `Your first ${assistsAWeek} assists a week add to the corps' funds, unless you leave early.`,
    ),
  ],

  PERSON_BOSS_RULE: ['规则说明', '規則說明', 'Rules'],
  PERSON_BOSS_RULE_DES_1: [
    points(
      '挑战首领需要对应的通行证，每种通行证对应一类首领。',
      '击杀首领可获得对应的专属基因。',
      '角色等级越高，可挑战的首领越多。',
      `角色达到${sweepLevel}级后，可扫荡已击败过的首领。`,
    ),
    points(
      '挑戰首領需要對應的通行證，每種通行證對應一類首領。',
      '擊殺首領可獲得對應的專屬基因。',
      '角色等級越高，可挑戰的首領越多。',
      `角色達到${sweepLevel}級後，可掃蕩已擊敗過的首領。`,
    ),
    points(
      'Each kind of pass opens its own kind of boss.',
      'Killing a boss yields its own genes.',
      'Higher hero levels open more bosses.',
      `From hero level ${sweepLevel} on, bosses that you have beaten can be swept.`,
    ),
  ],

  WORLD_BOSS_RULE: ['规则说明', '規則說明', 'Rules'],
  WORLD_BOSS_RULE_DES_1: [
    points(
      '所有玩家可同时挑战世界Boss，首领死亡时由归属者获得掉落。',
      '击败归属者可抢夺首领的归属。',
      '中途退出不会恢复生命，再次进入时伤势不变。',
      '阵亡后需等待复活，阵亡次数越多，等待越久，也可花钻石原地复活。',
      '关注首领后，首领重生时会收到提醒。',
    ),
    points(
      '所有玩家可同時挑戰世界Boss，首領死亡時由歸屬者獲得掉落。',
      '擊敗歸屬者可搶奪首領的歸屬。',
      '中途退出不會恢復生命，再次進入時傷勢不變。',
      '陣亡後需等待復活，陣亡次數越多，等待越久，也可花鑽石原地復活。',
      '關注首領後，首領重生時會收到提醒。',
    ),
    points(
      'Everybody may fight a world boss at once; its owner takes the drops.',
      'Beat the owner to take over the boss.',
      'Leaving heals nobody: whoever comes back is still wounded.',
      'The fallen wait before they come back, longer each time, or pay diamonds to rise on the spot.',
      'Follow a boss to hear when it returns.',
    ),
  ],
});
