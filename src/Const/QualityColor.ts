/** Colour of a thing's name, by its quality 1 to 8. */
export const QualityColor: Readonly<Record<number, string>> = {
  1: '#E5E5E5',
  2: '#4797F9',
  3: '#7B68EE',
  4: '#FFA500',
  5: '#FD3F3F',
  6: '#FFD700',
  7: '#000000',
  8: '#B22222',
};
