/** Where the names of the regions stand on the map of the world, in the order of the road. */
export const worldPlaces: readonly (readonly [x: number, y: number])[] = [
  [120, 1130],
  [330, 900],
  [190, 620],
  [560, 690],
  [680, 1000],
  [930, 1190],
  [1060, 900],
  [930, 590],
  [1270, 480],
  [1330, 780],
  [1290, 1110],
  [1620, 940],
  [1960, 640],
];
