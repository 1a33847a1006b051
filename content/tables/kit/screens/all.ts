import { base } from './base';
import { fights } from './fights';
import { growth } from './growth';
import { offers } from './offers';
import { people } from './people';
import type { Screens } from './Screen';

export const allScreens: Screens = { ...base, ...growth, ...fights, ...people, ...offers };

/** What a closed function says. */
export const openingOf = (view: number): string => `${allScreens[view]?.level?.[0] ?? 1}级开放`;
