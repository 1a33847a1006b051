import { base } from './base';
import { fights } from './fights';
import { growth } from './growth';
import { offers } from './offers';
import { people } from './people';
import type { Screens } from './Screen';

/** A number that stood in two of the files would lose one of its screens. */
function join(...files: readonly Screens[]): Screens {
  const rows = files.flatMap((screens) => Object.entries(screens));
  const numbers = rows.map(([number]) => number);
  const twin = numbers.find((number, i) => numbers.indexOf(number) < i);
  if (twin) throw new Error(`Two screens have the number ${twin}.`);
  return Object.fromEntries(rows);
}

export const allScreens = join(base, growth, fights, people, offers);

/** When all of these screens are open. */
export const openingOf = (...views: readonly number[]): string =>
  `${Math.max(...views.map((view) => allScreens[view]?.level ?? 1))}级开放`;
