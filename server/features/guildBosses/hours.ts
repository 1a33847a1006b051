import { dayStart, now } from '../../game/clock';

/** When a boss comes, in seconds since 1970, so many days from today on. `hour` is written like 20:00. */
function openingOf(hour: string, days = 0): number {
  const [hours = 0, minutes = 0] = hour.split(':').map(Number);
  const day = new Date(dayStart() * 1000);
  day.setDate(day.getDate() + days);
  return day.setHours(hours, minutes, 0, 0) / 1000;
}

/** Whether a boss has come today: he stays until the next day begins. */
export const hasCome = (hour: string): boolean => now() >= openingOf(hour);

/** Seconds until a boss comes the next time. */
export const untilNext = (hour: string): number => openingOf(hour, hasCome(hour) ? 1 : 0) - now();
