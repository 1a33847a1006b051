/** Seconds that players take for what they do, with the way there. */
export const takes = {
  wave: 12,
  story: 20,
  entering: 15,
  leaving: 12,
  wearing: 6,
  raising: 1,
  strengthening: 1,
  melting: 8,
  crafting: 8,
  claiming: 5,
  recruiting: 40,
  learning: 1,
  feeding: 0.2,
  searching: 3,
};
