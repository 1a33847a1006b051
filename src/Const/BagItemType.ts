/** Kinds of items: `type` in `cfg_item`. */
export enum BagItemType {
  all,
  gifts,
  equips,
  jewel,
  materials,
  chips,
  canUse,
  rideCard,
  buff,
  energyStone,
  tactics,
  challenge,
  reagent,
  currency,
}
