/** Server time in seconds since 1970. */
export function now(): number {
  return Math.floor(Date.now() / 1000);
}

/** Seconds that a day has, but for the two on which the clocks change. */
export const secondsADay = 86_400;

/** Hour at which a day of the game begins, in the zone that `TZ` names; a start sets it to the world's. */
export const firstHour = 5;

/** When the day of the game began to which a time belongs, in seconds since 1970; without one, the present day. */
export function dayStart(time = now()): number {
  const day = new Date(time * 1000);
  if (day.getHours() < firstHour) day.setDate(day.getDate() - 1);
  return day.setHours(firstHour, 0, 0, 0) / 1000;
}

/** When the next day of the game begins. */
export const nextDay = (): number => inDays(dayStart(), 1);

/** Seconds until the next day of the game begins. */
export const untilNewDay = (): number => nextDay() - now();

/** How many days of the game lie between the beginnings of two. */
export function daysBetween(from: number, to: number): number {
  return Math.round((to - from) / secondsADay);
}

/** When the present week of the game began: on Monday. */
export function weekStart(): number {
  const today = dayStart();
  return inDays(today, -((new Date(today * 1000).getDay() + 6) % 7));
}

/** When the next week of the game begins. */
export const nextWeek = (): number => inDays(weekStart(), 7);

/** The same time of day, so many days later. */
export function inDays(time: number, days: number): number {
  const day = new Date(time * 1000);
  return day.setDate(day.getDate() + days) / 1000;
}
