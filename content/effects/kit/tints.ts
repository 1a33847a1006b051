/*
 * Gives effects their colours by name: each entry holds three shades of one tint, and parts of an
 * effect pick from them as they brighten or fade.
 */
import { color, gradients, rarity } from '../../art/palette';
import { glows, mix, paints } from '../../kit/paint';

/** How something glows or how its smoke looks: at its brightest, in full colour, when it dies down. */
export interface Tint {
  readonly light: string;
  /**
   * Has to be "#rrggbb": the shield reads it with sharesOf, which finds no digits for blue in
   * "#abc" and returns NaN.
   */
  readonly full: string;
  readonly deep: string;
}

/**
 * The last argument of mix is the share of the second colour: the red of smoke's deep is 75 × 0.6
 * + 26 × 0.4 = 55.4, rounded to 55.
 */
export const tints = {
  amber: { light: glows.glowAmber, full: paints.amber, deep: paints.rust },
  gold: { light: '#ffe9a8', full: color.gold, deep: paints.yellow },
  red: { light: '#ff9a78', full: glows.glowRed, deep: paints.red },
  green: { light: glows.glowGreen, full: color.gain, deep: paints.green },
  cyan: { light: '#b4ecff', full: glows.glowCyan, deep: paints.blue },
  energy: {
    light: gradients.energy[0],
    full: gradients.energy[1],
    deep: mix(gradients.energy[1], paints.ink, 0.55),
  },
  blue: { light: '#9cc8ff', full: rarity[2], deep: paints.blue },
  violet: { light: '#d3aaff', full: rarity[3], deep: paints.violet },
  white: { light: color.value, full: color.bone, deep: paints.canvas },
  dust: { light: paints.canvas, full: paints.dustLight, deep: paints.dust },
  smoke: { light: paints.concrete, full: paints.concreteDark, deep: mix(paints.asphalt, paints.ink, 0.4) },
  toxin: { light: glows.glowGreen, full: paints.rot, deep: paints.oliveDark },
} as const satisfies Record<string, Tint>;

export type TintName = keyof typeof tints;
