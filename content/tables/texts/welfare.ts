import { multiples, shakePrice } from '../kit/moneyTree';
import { points, texts } from '../kit/texts';

/** Chances of each multiple above 1. */
const chances = (times: string, between: string): string =>
  multiples
    .slice(1)
    .map(([multiple, percent]) => `${multiple}${times} ${percent}%`)
    .join(between);

export default texts({
  SIGN_IN: ['签到', '簽到', 'Sign in'],
  SIGN_IN_CAN_GET: ['可签到', '可簽到', 'Sign now'],
  SIGN_MULTIPUL: ['倍', '倍', 'fold'],
  SIGN_CAN_GET_HEAD: ['可领取', '可領取', 'Claim'],
  SIGN_COST_HEAD: ['是否消耗', '是否消耗', 'Spend '],
  SIGN_NOT_ENOUGH_MONEY_TIPS_1: [
    '货币不足，无法补签',
    '貨幣不足，無法補簽',
    'Not enough to make up for the day',
  ],
  SIGN_TIPS_HEAD_1: ['补签', '補簽', 'Missed day'],
  SIGN_REPAIRE: ['补签1天？', '補簽1天？', ' to make up for one day?'],
  SIGN_USE_ACTIVE_CODE: [
    '兑换成功，请查收奖励',
    '兌換成功，請查收獎勵',
    'Code accepted, your reward is on its way',
  ],
  SIGN_DAY_HEAD_1: ['累计签到', '累計簽到', 'Reward for '],
  SIGN_DAY_HEAD_2: ['天奖励', '天獎勵', ' days'],
  SIGN_SUCCESS_GET_AWARD: ['领取成功', '領取成功', 'Reward claimed'],
  SIGN_SUCCESS_SIGN: ['签到成功', '簽到成功', 'Signed in'],
  SIGN_SUCCESS_SIGN_TITLE: ['每日签到', '每日簽到', 'Daily sign-in'],

  LEVEL_AWARD: ['等级奖励', '等級獎勵', 'Level rewards'],
  LEVEL_AWARD_REST_TIME: ['剩余{0}份', '剩餘{0}份', '{0} left'],
  LEVEL_AWARD_LEVEL_STATE: ['{0}个角色达到{1}级', '{0}個角色達到{1}級', '{0} heroes at level {1}'],
  LEVEL_AWARD_CAN_NOT_GET: ['条件未达成', '條件未達成', 'Not reached yet'],
  LEVEL_AWARD_INFINITE: ['不限份数', '不限份數', 'Unlimited'],
  LEVEL_AWARD_NUM_LACK: ['奖励已被领完', '獎勵已被領完', 'All of these are taken'],
  LEVEL_AWARD_BAG_LACK: [
    '背包已满，请先整理背包',
    '背包已滿，請先整理背包',
    'Your bag is full, please tidy it first',
  ],
  LEVEL_AWARD_ACTIVITY_LACK: ['活动已结束', '活動已結束', 'The event is over'],
  LEVEL_AWARD_DESC_1: [
    '在倒计时结束前达到等级，奖励就归你',
    '在倒計時結束前達到等級，獎勵就歸你',
    'Reach a level in time, and its reward is yours',
  ],
  LEVEL_AWARD_GET_OVER: ['已领完', '已領完', 'All taken'],

  CASHEW: ['摇钱树', '搖錢樹', 'Money Tree'],
  CASHEW_REST_TIME: ['{0}次', '{0}次', '{0}'],
  CASHEW_WIGGLE: ['摇一摇', '搖一搖', 'Shake'],
  CASHEW_JUMP_LINK: ['点击提升VIP，增加购买', '點擊提升VIP，增加購買', 'Raise your VIP level for more'],
  CASHEW_LIMIT: ['今日次数已用完', '今日次數已用完', 'No shakes left today'],
  CASHEW_DATE_DES: ['免费摇一摇倒计时：', '免費搖一搖倒計時：', 'Next free shake: '],
  CASHEW_LACK_DIAMOND: [
    "钻石不足，本次需要[钻石][color='#2CE402']{0}[-]，是否前往充值？",
    "鑽石不足，本次需要[钻石][color='#2CE402']{0}[-]，是否前往儲值？",
    "This shake costs [钻石][color='#2CE402']{0}[-]. Recharge now?",
  ],
  CASHEW_PRAY_TIME: ['剩余次数：', '剩餘次數：', 'Shakes left: '],
  CASHEW_NOTICE_1: ['摇钱树说明', '搖錢樹說明', 'About the money tree'],
  CASHEW_RULE: ['规则说明', '規則說明', 'Rules'],
  CASHEW_RULE_DES_1: [
    points(
      `摇动摇钱树可获得金币，有机会翻倍：${chances('倍', '、')}。`,
      `每天5点起可免费摇动一次，其余每次消耗[钻石]${shakePrice}。`,
      'VIP等级越高，获得的金币越多，每日次数也越多。',
    ),
    points(
      `搖動搖錢樹可獲得金幣，有機會翻倍：${chances('倍', '、')}。`,
      `每天5點起可免費搖動一次，其餘每次消耗[钻石]${shakePrice}。`,
      'VIP等級越高，獲得的金幣越多，每日次數也越多。',
    ),
    points(
      `Every shake brings gold, sometimes several times over: ${chances('x', ', ')}.`,
      `The first shake after 05:00 is free; others cost [钻石]${shakePrice}.`,
      'Higher VIP levels bring more gold and more shakes a day.',
    ),
  ],
});
