import { host } from '../rules/FightHost';

/** Any element, each as likely as the others; nothing of an empty list. */
export const oneOf = <T>(list: readonly T[]): T | undefined =>
  list[host.random.seededRandomInt(0, Math.max(0, list.length - 1))];
