/**
 * The paints of everything in 3D. Models and maps share one picture, "d3Res/tex/palette.png", in which each paint
 * is a column: in light at the top, in shade at the bottom.
 */

/** Colours by name, as they look in plain light. */
export const paints = {
  ink: '#1a222c',
  steelDark: '#2a3947',
  steel: '#4a6076',
  steelLight: '#7f97ab',
  iron: '#5d6066',
  rubber: '#26282b',
  chrome: '#b4c0c8',
  rust: '#9a4f28',
  rustDark: '#5f3322',
  amber: '#f0922a',
  yellow: '#d9a531',
  red: '#a8332b',
  redDark: '#6b2426',
  blue: '#3d6f9e',
  teal: '#3c7a78',
  green: '#5c7d3e',
  olive: '#6a6a3c',
  oliveDark: '#444a30',
  khaki: '#a08d5f',
  sand: '#c2a26e',
  canvas: '#b3a283',
  cloth: '#7c6a58',
  leather: '#6b4630',
  wood: '#8a6540',
  woodDark: '#54402e',
  bone: '#e0d5b8',
  white: '#dfe2df',
  concrete: '#8f8c84',
  concreteDark: '#66655f',
  plaster: '#b7a68c',
  brick: '#8d5440',
  asphalt: '#4b4845',
  dust: '#8f7452',
  dustLight: '#a98a60',
  dustDark: '#6f5942',
  mud: '#54432f',
  rock: '#7b6a58',
  rockDark: '#54493f',
  grass: '#7d7a3f',
  bush: '#5b6236',
  flesh: '#9c5a4c',
  rot: '#76804f',
  hide: '#6b5443',
  violet: '#6d4a86',
  skin0: '#f0c39a',
  skin1: '#dda377',
  skin2: '#b97b52',
  skin3: '#7d4f35',
  hairDark: '#2f2621',
  hairRed: '#8a4326',
  hairLight: '#c9a467',
} as const;

/** Colours that give light of their own: the last columns, the same from top to bottom. */
export const glows = {
  glowRed: '#ff4b36',
  glowGreen: '#a6ff4d',
  glowCyan: '#63dcff',
  glowAmber: '#ffc46b',
} as const;

export type Paint = keyof typeof paints | keyof typeof glows;

export const palettePath = 'd3Res/tex/palette.png';
export const paletteWidth = 256;
export const paletteHeight = 64;
const columnWidth = 4;
const columns = paletteWidth / columnWidth;

/** Share of the way down at which a paint has its plain colour. */
const plainShade = 0.3;

const places = new Map<string, number>([
  ...Object.keys(paints).map((name, i) => [name, i] as const),
  ...Object.keys(glows).map((name, i, all) => [name, columns - all.length + i] as const),
]);

/** Texture coordinates of a paint; `shade` runs from 0, in full light, to 1, in the deepest fold. */
export function paintAt(paint: Paint, shade = plainShade): readonly [u: number, v: number] {
  const rows = paletteHeight - 1;
  return [
    ((places.get(paint) ?? 0) + 0.5) / columns,
    (Math.min(1, Math.max(0, shade)) * rows + 0.5) / paletteHeight,
  ];
}

/** The palette of what a gene has changed: the same paints, as if they were of glass. */
export const genePalettePath = 'd3Res/tex/palette_gene.png';
export const geneSvg = (): string =>
  paletteSvg((color) => {
    const bright = sharesOf(color).reduce((sum, share) => sum + share, 0) / 3;
    return bright < 0.4
      ? mix('#241d52', '#3f6fd0', bright / 0.4)
      : mix('#3f6fd0', '#c9fff2', (bright - 0.4) / 0.6);
  });

/** The palette as an SVG file. */
export function paletteSvg(tone = (color: string): string => color): string {
  const light = '#ffe6bd';
  const dark = '#10141d';
  const shaded = Object.entries(paints).map(([name, plain]) => {
    const color = tone(plain);
    const stops = [
      [0, mix(color, light, 0.3)],
      [plainShade, color],
      [1, mix(color, dark, 0.72)],
    ];
    const lines = stops.map(([at, paint]) => `<stop offset="${at}" stop-color="${paint}"/>`);
    return `<linearGradient id="${name}" x2="0" y2="1">${lines.join('')}</linearGradient>`;
  });
  const bars = [...places].map(([name, place]) => {
    const fill = name in paints ? `url(#${name})` : glows[name as keyof typeof glows];
    return `<rect x="${place * columnWidth}" width="${columnWidth}" height="${paletteHeight}" fill="${fill}"/>`;
  });
  const size = `width="${paletteWidth}" height="${paletteHeight}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size}><defs>${shaded.join('')}</defs>${bars.join('')}</svg>`;
}

/** Red, green and blue of "#rrggbb", from 0 to 1. */
export function sharesOf(color: string): [red: number, green: number, blue: number] {
  const channel = (at: number) => Number.parseInt(color.slice(at, at + 2), 16) / 255;
  return [channel(1), channel(3), channel(5)];
}

/** Part of the way from one colour, "#rrggbb", to another. */
export function mix(from: string, to: string, share: number): string {
  const end = sharesOf(to);
  const mixed = sharesOf(from).map((value, i) => value * (1 - share) + (end[i] ?? 0) * share);
  return `#${mixed
    .map((value) =>
      Math.round(value * 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
