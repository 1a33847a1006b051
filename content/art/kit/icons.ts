import { icons } from '@iconify-json/game-icons';
import { color } from '../palette';
import type { Drawing } from './Drawing';
import { drawing } from './shapes';

/** A silhouette of the icon set, by its name ("crossed-swords"), in a square of `size`. */
export function glyph(name: string, x: number, y: number, size: number, fill: string): string {
  const body = icons.icons[name]?.body;
  if (!body) throw new Error(`The icon set has no "${name}".`);
  return `<g transform="translate(${x},${y}) scale(${size / 512})" color="${fill}">${body}</g>`;
}

/** A silhouette that fills its picture: signs, currencies, buttons. */
export function icon(name: string, fill: string = color.bone, size = 64): Drawing {
  return drawing(size, size, glyph(name, 0, 0, size, fill));
}

const itemLooks = new Set<string>();

/**
 * Something that lies in an item's cell, with room for the frame and for the number on its foot. Two things
 * never look alike; what is one thing under two names is drawn once and used twice.
 */
export function itemIcon(name: string, fill: string = color.bone): Drawing {
  const look = `${name} ${fill}`;
  if (itemLooks.has(look)) throw new Error(`"${name}" is the icon of another thing.`);
  itemLooks.add(look);
  return drawing(88, 88, glyph(name, 12, 8, 64, fill));
}

/** A family of pictures drawn alike: file names to icon names, or to whatever `draw` takes. */
export function each<K extends string, V>(
  table: Readonly<Record<K, V>>,
  draw: (value: V) => Drawing,
): Record<K, Drawing> {
  const entries = Object.entries<V>(table).map(([name, value]) => [name, draw(value)]);
  return Object.fromEntries(entries);
}
