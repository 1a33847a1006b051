import { set } from '#engine';
import type { RewardItemLayout } from '#layouts/Scenes/YueKa/rewardItem';
import type { YuekaItemLayout } from '#layouts/Scenes/YueKa/yuekaItem';
import { TopCoinSkin } from '#src/Const/coins';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { IT_armamentsupply } from '#tables';
import { openItemsTip } from '../../Common/goods/detailTips';

type Reward = IT_armamentsupply['daily_reward_prop'][number];

const looks = [
  { bg: 'uiRes/yueka/lab_weekcard_advertisement.png', show: '7天内每天可领取' },
  { bg: 'uiRes/yueka/lab_monthcard_advertisement.png', show: '30天内每天可领取' },
];

/** Of the cards. */
export const pictures = looks.map(({ bg }) => bg);

/** Shows a supply card: what it costs, or for how many days it still lasts, and what it brings. */
export function drawCard(card: YuekaItemLayout, row: IT_armamentsupply, daysLeft: number): void {
  const look = looks[row.id - 1];
  const isHeld = daysLeft > 0;
  if (look) set(card, { data: look });
  card.price.text = isHeld ? '已购买' : `${row.price}元购买`;
  card.time.text = isHeld ? `剩余${daysLeft}天` : '';
  card.from.text = isHeld ? '' : `充值${row.price}元时附赠`;
  const atOnce = [...row.buy_reward_prop, ...row.buy_reward_currency];
  const daily = [...row.daily_reward_prop, ...row.daily_reward_currency];
  for (const [i, slot] of [card.item0, card.item1].entries()) drawReward(slot, atOnce[i]);
  for (const [i, slot] of [card.item2, card.item3, card.item4].entries()) drawReward(slot, daily[i]);
}

function drawReward({ btnDi, img, num, vip }: RewardItemLayout, reward: Reward | undefined): void {
  const [id = 0, count = 0, mark = 0] = reward ?? [];
  const item = m.st.GetItemData(id);
  btnDi.skin = rareFrameSrc[item?.rare ?? 0] ?? '';
  img.skin = TopCoinSkin[id] ?? item?.src ?? '';
  set(num, { text: String(count), visible: count > 1 });
  vip.visible = mark > 0;
  btnDi.offAll('click');
  if (reward) btnDi.on('click', () => void openItemsTip(id), btnDi);
}
