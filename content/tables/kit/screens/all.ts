import { base } from './base';
import { fights } from './fights';
import { growth } from './growth';
import { offers } from './offers';
import { people } from './people';
import type { Screens } from './Screen';

export const allScreens: Screens = { ...base, ...growth, ...fights, ...people, ...offers };

/** When all of these screens are open. */
export const openingOf = (...views: readonly number[]): string =>
  `${Math.max(...views.map((view) => allScreens[view]?.level ?? 1))}级开放`;
