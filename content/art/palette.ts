/** Plain colours of the whole client, drawings and layouts alike. */
export const color = {
  ink: '#0d131b',
  steel0: '#16202c',
  steel1: '#1f2d3d',
  steel2: '#2f4358',
  /** Frame of things that lie inside a panel. */
  edgeFaint: '#2b3d50',
  edge: '#3c556d',
  /** Frame of things that stand out: popups, plain buttons. */
  edgeBright: '#5e7f9e',
  value: '#ffffff',
  text: '#e5e5e5',
  caption: '#8fa3b5',
  /** Text on amber. */
  onAmber: '#3a1d02',
  amber: '#fc9a30',
  gain: '#62e643',
  loss: '#e63232',
  energy: '#4cc3e8',
  gold: '#ffc332',
  /** Silhouettes of items and heroes. */
  bone: '#f1ead6',
} as const;

/** Frame colours by rarity, 0 to 8. */
export const rarity = [
  '#7d8b99',
  '#cfd8df',
  '#4797f9',
  '#a65cf0',
  '#f08a28',
  '#e63232',
  '#ffd700',
  '#070b10',
  '#b5153f',
] as const;

/**
 * Colours at even distances from top to bottom; a drawing names one as `paint('panel')`. Those of four colours
 * keep the upper and the lower third even: these are the borders of a picture that is stretched.
 */
export const gradients = {
  page: ['#1a2735', '#0b1017'],
  panel: ['#22313f', '#22313f', '#151e29', '#151e29'],
  cell: ['#2a3b4c', '#121a23'],
  amber: ['#ffc86b', '#e07f16'],
  amberPressed: ['#b9660f', '#dd8a2c'],
  amberDark: ['#4a3315', '#23180b'],
  steel: ['#4a667f', '#2a3c4e'],
  steelPressed: ['#1d2a37', '#2c3f52'],
  gray: ['#626a72', '#3a4147'],
  grayPressed: ['#2a2f34', '#3d444a'],
  life: ['#8df56f', '#3fae25'],
  energy: ['#7fdcf6', '#2a93bb'],
  danger: ['#ff6a5c', '#bf1f1f'],
  /** Numbers and words that are pictures. */
  gold: ['#fff3c4', '#ffa01c'],
  steelLight: ['#f4f8fb', '#a9bccd'],
  dusk: ['#54707c', '#b08a5e', '#6b5a44', '#3a3226'],
  /** Head and foot of a page: the outer edge is the colour that the screen goes on in. */
  head: ['#0d131b', '#1d2a37'],
  foot: ['#1d2a37', '#0d131b'],
  /** What things are made of. Lit from above. */
  bone: ['#fffdf5', '#c9bb9b'],
  iron: ['#f3f8fc', '#8aa2b7'],
  brass: ['#fff0c2', '#ee9a25'],
  glass: ['#dcf8ff', '#36a8d2'],
  leaf: ['#e6ffd6', '#5cbc42'],
} as const;

/** What the silhouette of a thing is made of. Rarity never colours it: that is the frame's. */
export type Material = 'bone' | 'iron' | 'brass' | 'glass' | 'leaf';

/** Fill or line in one of the gradients. */
export function paint(name: keyof typeof gradients): string {
  return `url(#${name})`;
}
