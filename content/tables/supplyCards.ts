/*
 * Builds the item rows of the weekly and monthly supply cards, taking the days in each description
 * from the shared supplyCards.
 */
import type { Rows } from '#src/Its/tables';
import { items } from './kit/items';
import { monthCard, supplyCards, weekCard } from './kit/supplyCards';

/**
 * The item must have an entry in supplyCards, or its description reads "undefined天".
 */
const card = (item: number, name: string, icon: string, rare: number, about: string) => ({
  name,
  type: 6,
  rare,
  icon,
  des1: `拿到就生效：${supplyCards[item]?.days}天，每天早上5点一个包裹，走邮件。${about}`,
  from: ['recharge' as const],
});

/** What starts a supply card. */
export default {
  cfg_item: items({
    [weekCard]: card(weekCard, '周补给卡', 'week_card', 3, '伞是拼的，箱子是整的。'),
    [monthCard]: card(monthCard, '月补给卡', 'month_card', 5, '三十顶伞，阿满一顶一顶叠的。'),
  }),
} satisfies Rows;
