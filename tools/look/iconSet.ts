import { icons } from '@iconify-json/game-icons';
import { rasterise } from '../art/rasterise';
import type { Exhibit } from './sheet';

/** Silhouettes to choose from: those whose names contain the word. */
export function iconsCalled(word: string): Exhibit[] {
  const found = Object.entries(icons.icons).filter(([name]) => name.includes(word));
  const open =
    '<svg xmlns="http://www.w3.org/2000/svg" width="88" height="88" viewBox="0 0 512 512" color="#f1ead6">';
  return found.map(([name, { body }]) => ({ name, bitmap: rasterise(`${open}${body}</svg>`) }));
}
