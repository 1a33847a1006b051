import { aDay } from './goods';

/** Diamonds that a keen day's worth of any one material costs. */
const dayPrice = 120;

/** So much of a material as these diamonds are worth. */
export const pack = (item: keyof typeof aDay, diamonds: number): [item: number, count: number] => [
  item,
  Math.max(1, Math.round((aDay[item] * diamonds) / dayPrice)),
];
