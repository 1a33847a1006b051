import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

interface IconSet {
  readonly icons: Readonly<Record<string, { readonly body: string }>>;
  readonly aliases?: Readonly<Record<string, { readonly parent: string }>>;
}

let set: IconSet | undefined;

/** A silhouette of the icon set in a square of `size`. */
export function glyph(name: string, x: number, y: number, size: number, color: string): string {
  set ??= JSON.parse(
    readFileSync(createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json'), 'utf8'),
  );
  const icon = set?.icons[name] ?? set?.icons[set.aliases?.[name]?.parent ?? ''];
  if (!icon) throw new Error(`The icon set has no "${name}".`);
  return `<g transform="translate(${x},${y}) scale(${size / 512})" color="${color}">${icon.body}</g>`;
}
