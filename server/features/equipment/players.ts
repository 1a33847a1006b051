import gear from '../../../content/tables/gear';
import { gearPlaces, mecha } from '../../../content/tables/kit/gearParts';
import { gearItem } from '../../../content/tables/kit/growth';
import type { Feature } from '../../game/Feature';

export const players = {
  hour: { worn: gearOf(4, 2, 3), strengthened: placesOf(4, 6) },
  rich: { worn: [...gearOf(5, 8, 4), ...armourOf(4, 7, 3, 0.4)], strengthened: placesOf(5, 15) },
  end: { worn: [...gearOf(5, 13, 6), ...armourOf(5, 13, 6, 0.8)], strengthened: placesOf(5, 36) },
} satisfies Feature['players'];

/** Every piece of a tier and quality on the first heroes. */
function gearOf(heroes: number, tier: number, rare: number) {
  return idsOf(heroes).flatMap((hid) =>
    gearPlaces.map((pos) => ({ hid, pos, base_id: gearItem(tier, rare, pos) })),
  );
}

/** Armour of a tier and quality on the first heroes, refined to a share of what it can take. */
function armourOf(heroes: number, tier: number, rare: number, share: number) {
  const base_id = gearItem(tier, rare, mecha);
  const refine_attr = gear.cfg_itemequiprefine[base_id]?.refine_limit.map(([attr_id, limit]) => ({
    attr_id,
    attr_val: Math.ceil(share * limit),
  }));
  return idsOf(heroes).map((hid) => ({ hid, pos: mecha, base_id, refine_attr }));
}

/** The places of the first heroes, with levels until their rows are known. */
function placesOf(heroes: number, level: number) {
  return idsOf(heroes).flatMap((hid) => gearPlaces.map((pos) => ({ hid, pos, row: level })));
}

function idsOf(heroes: number): number[] {
  return Array.from({ length: heroes }, (_, place) => place + 1);
}
