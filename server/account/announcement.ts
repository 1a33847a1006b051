import type { Rules } from '../game/Game';

/** Shown once to each player after the login; a new `id` shows it again. The owner's own codes are his to tell. */
export const announcement = ({ giftCodes }: Rules) => ({
  id: 1,
  text: [
    '[size=28][color=#FFC332][b]欢迎来到 Vorlane[/b][/color][/size]',
    '',
    '废土的第一道防线已经重建，指挥官，你的小队正在等待命令。',
    '',
    '[color=#FFC332][b]开服须知[/b][/color]',
    '1. 每日 [color=#7bcc25]05:00[/color] 重置日常任务、挑战次数与商店。',
    '2. 离线期间小队会继续作战，上线后记得领取收益。',
    '3. 请妥善保管账号与密码，工作人员不会索要密码。',
    ...(giftCodes?.has('VORLANE')
      ? ['4. 激活码 [color=#FFC332]VORLANE[/color] 可换一箱补给：点「签到」，再选「激活码」。']
      : []),
  ].join('\n'),
});
