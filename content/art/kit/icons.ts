import { icons } from '@iconify-json/game-icons';
import { color, type Material, paint } from '../palette';
import { type Drawing, pictures } from './Drawing';
import { drawing } from './shapes';

/** A silhouette of the icon set, by its name ("crossed-swords"), in a square of `size`. */
export function glyph(name: string, x: number, y: number, size: number, fill: string): string {
  const body = icons.icons[name]?.body;
  if (!body) throw new Error(`The icon set has no "${name}".`);
  const place = `transform="translate(${x},${y}) scale(${size / 512})"`;
  // a gradient can't be handed on as the current colour
  if (fill.startsWith('url(')) return `<g ${place}>${body.replaceAll('currentColor', fill)}</g>`;
  return `<g ${place} color="${fill}">${body}</g>`;
}

/** A silhouette lit from above, which throws a shadow on what it lies on. */
export function lit(name: string, x: number, y: number, size: number, material: Material): string {
  const drop = size / 20;
  return shade(name, x, y + drop, size) + glyph(name, x, y, size, paint(material));
}

/** The same with a dark outline, for what stands free before the world. */
export function outlined(name: string, x: number, y: number, size: number, material: Material): string {
  const body = icons.icons[name]?.body ?? '';
  const line = `fill="${color.ink}" stroke="${color.ink}" stroke-width="44" stroke-linejoin="round"`;
  const edge = body.replaceAll('fill="currentColor"', line);
  const place = `transform="translate(${x},${y}) scale(${size / 512})"`;
  return `<g ${place}>${edge}</g>${glyph(name, x, y, size, paint(material))}`;
}

const shade = (name: string, x: number, y: number, size: number): string =>
  `<g transform="translate(${x},${y}) scale(${size / 512})">${(icons.icons[name]?.body ?? '').replaceAll(
    'fill="currentColor"',
    'fill="#05080c" fill-opacity="0.6"',
  )}</g>`;

/** A silhouette that fills its picture: signs, currencies, buttons. */
export function icon(name: string, fill: string = color.bone, size = 64): Drawing {
  return drawing(size, size, glyph(name, 0, 0, size, fill));
}

const itemLooks = new Set<string>();

/**
 * Something that lies in an item's cell, with room for the frame and for the number on its foot. Two things
 * never look alike; what is one thing under two names is drawn once and used twice.
 */
export function itemIcon(name: string, material: Material = 'bone'): Drawing {
  const look = `${name} ${material}`;
  if (itemLooks.has(look)) throw new Error(`"${name}" is the icon of another thing.`);
  itemLooks.add(look);
  return drawing(88, 88, lit(name, 12, 7, 64, material));
}

/** What the main screen's buttons show: it stands before the field without a ground of its own. */
export function freeIcon(name: string, material: Material = 'brass', size = 72): Drawing {
  return drawing(size, size, outlined(name, 5, 5, size - 10, material));
}

/** A family of pictures drawn alike: file names to icon names, or to whatever `draw` takes. */
export function each<K extends string, V>(
  table: Readonly<Record<K, V>>,
  draw: (value: V) => Drawing,
): Record<K, Drawing> {
  const entries = Object.entries<V>(table).map(([name, value]) => [name, draw(value)]);
  return Object.fromEntries(entries);
}

/** Signs of one colour, as large as a cell leaves room for: file names to icon names. */
export const signs = <K extends string>(
  folder: string,
  glyphs: Readonly<Record<K, string>>,
  fill: string = color.bone,
) =>
  pictures(
    folder,
    each(glyphs, (glyph) => icon(glyph, fill)),
  );
