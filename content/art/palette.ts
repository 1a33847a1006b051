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
  '#3a4653',
  '#b22222',
] as const;

/** Colours from top to bottom; a drawing names one as `paint('panel')`. */
export const gradients = {
  page: ['#1a2735', '#0b1017'],
  bar: ['#22323f', '#121a24'],
  panel: ['#22313f', '#151e29'],
  cell: ['#2a3b4c', '#121a23'],
  amber: ['#ffc86b', '#e07f16'],
  amberPressed: ['#c9751a', '#e8973a'],
  amberDark: ['#4a3315', '#23180b'],
  steel: ['#4a667f', '#2a3c4e'],
  steelPressed: ['#22313f', '#33485c'],
  gray: ['#5a626a', '#363c43'],
  grayPressed: ['#2b3036', '#41484f'],
} as const;

/** Fill or line in one of the gradients. */
export function paint(name: keyof typeof gradients): string {
  return `url(#${name})`;
}
