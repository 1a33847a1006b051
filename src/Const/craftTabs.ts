/** Tabs of crafting, by their views, as categories name them in `open_id`. */
export const ComposeType = { EQUIP: 391201, WING: 391202, ITEM: 391203 } as const;
export type ComposeType = (typeof ComposeType)[keyof typeof ComposeType];

/** The same of forging. */
export const ComposeForgeType = { WEAPON: 391204, JEWELERY: 391205 } as const;
export type ComposeForgeType = (typeof ComposeForgeType)[keyof typeof ComposeForgeType];
