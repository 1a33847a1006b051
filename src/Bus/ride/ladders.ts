import { Ladder } from '../Common/growth/Ladder';

/** How driving is learnt, for the whole squad. */
export const drivingLadder = new Ladder('cfg_rideLv', {
  gives: (row) => row.ride_lv_attribute,
  price: (now) => now?.item_cost,
});

/** How one part of a hero's mount gets better. Ids of the next part are a hundred higher. */
export const refitLadder = new Ladder('cfg_rideRefit', {
  gives: (row) => row.attribute,
  price: (now) => now?.item_cost,
});

/** Parts that each hero has refitted; the mounts' own parts stay as they are. */
export const parts: readonly number[] = [1, 2, 3, 4, 5, 6, 7, 8];

/** The row on which a part stands, by class, part from 1 on, and level. */
export const refitId = (classId: number, part: number, level: number): number =>
  10_000 * classId + 100 * part + level;
