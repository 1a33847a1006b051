/** Keys of the windows whose tabs several features fill. */
export const TabViewType = {
  Social: 'Social',
  Shop: 'Shop',
  Mall: 'Mall',
  Equip: 'Equip',
  Forge: 'forge_m',
  Ride: 'Ride',
  Dungeon: 'Dungeon',
  Vip: 'vip',
  Map: 'map',
  Welfare: 'Welfare',
  ArmyRank: 'ArmyRank',
  Buff: 'BuffMenu',
  Tactics: 'Tactics',
  Gene: 'GeneView',
  Pray: 'pray',
} as const;
