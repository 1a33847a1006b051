/** What a second buff of one id does to the first. */
export const OverlayType = {
  /** It is refused. */
  NONE: 0,
  /** Its time begins anew. */
  replace: 1,
  /** One layer more, and its time begins anew. */
  overlayLayer: 2,
  overlayLayerTime: 3,
  /** Nothing. */
  switch: 4,
} as const;
export type OverlayType = (typeof OverlayType)[keyof typeof OverlayType];

/** What a buff means to its holder. */
export const GainType = { NONE: 0, hurt: 1, gain: 2, sub: 3, slow: 4, ctrl: 5, cure: 6 } as const;
export type GainType = (typeof GainType)[keyof typeof GainType];

export const BuffFuncType = { NONE: 0, oneTime: 1, intervalTime: 2 } as const;
export type BuffFuncType = (typeof BuffFuncType)[keyof typeof BuffFuncType];
