import { mkdirSync, writeFileSync } from 'node:fs';
import { encode } from '../art/encode';
import { exhibits } from '../art/look/exhibits';
import { type Exhibit, sheet } from '../art/look/sheet';
import { build } from '../build/run';

/**
 * Writes a PNG of what the arguments name: a picture ("uiRes/common1/icon_lock.png") or an atlas ("common1"). "3x"
 * enlarges. "icon:shield" shows the silhouettes of that name to choose from.
 */
export default async function look(args: readonly string[]): Promise<void> {
  await build();
  const zoom = Number(args.find((arg) => /^\dx$/.test(arg))?.[0] ?? 1);
  const names = args.filter((arg) => !/^\dx$/.test(arg));
  const found: Exhibit[] = [];
  for (const name of names) {
    const shown = exhibits(name);
    if (shown) found.push(...shown);
    else console.error(`Nothing is called "${name}".`);
  }
  if (found.length === 0) return;
  const file = `build/look/${names
    .join('+')
    .replaceAll(/[^\w+$-]/g, '_')
    .slice(0, 80)}.png`;
  mkdirSync('build/look', { recursive: true });
  writeFileSync(file, await encode(sheet(found, zoom), file));
  console.log(file);
}
