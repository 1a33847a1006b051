/** What both sides draw: heroes in rows, each somewhere else in the same clip. */
export const crowd = {
  model: 'd3Res/d3Models/nvqiangshou.lh',
  palette: 'd3Res/tex/palette.png',
  clip: 'run',
  size: 30,
  fieldOfView: 30,
  camera: [-12.9, 14.25, -11.6],
} as const;

export const placeOf = (index: number): readonly [x: number, y: number, z: number] => [
  ((index % 5) - 2) * 1.5,
  0,
  (Math.floor(index / 5) - 2.5) * 1.5,
];

/** Share of the clip at which a hero begins. */
export const startOf = (index: number): number => index / crowd.size;
