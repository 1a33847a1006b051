import { mkdirSync, writeFileSync } from 'node:fs';
import { encode } from '../art/pictureFiles';
import { exhibits } from './exhibits';
import { closeLayouts, layoutExhibits } from './layoutExhibits';
import { type Exhibit, sheet } from './sheet';
import { isStudioKind, studioExhibits } from './studio/studioExhibits';

/** Ways to show what a name stands for; the first that knows the name is taken. */
const ways: readonly ((name: string) => Promise<Exhibit[] | null>)[] = [exhibits, layoutExhibits];

/**
 * Writes a PNG of what the arguments name: a layout ("Scenes/login/Notice") or a folder of them, a picture
 * ("uiRes/common2/ty_icon_lock.png"), an atlas ("common1") or a bitmap font ("uiRes/bmfonts/red_bmf.fnt"). "3x"
 * enlarges. "icon:shield" shows the silhouettes of that name to choose from. After "model" come names of models,
 * after "map" ids of maps, after "effect" names of effects ("fx_quake", "ue/lightning"),
 * after "set" names of film sets.
 */
export async function lookAtContent(args: readonly string[]): Promise<void> {
  const zoom = Number(args.find((arg) => /^\dx$/.test(arg))?.[0] ?? 1);
  const names = args.filter((arg) => !/^\dx$/.test(arg));
  const found = await findAll(names);
  if (found.length === 0) return;
  const title = names.join('+').replaceAll(/[^\w+$-]/g, '_');
  const file = `build/look/${title.slice(0, 80)}.png`;
  mkdirSync('build/look', { recursive: true });
  writeFileSync(file, await encode(sheet(found, zoom), file));
  console.log(file);
}

async function findAll(names: readonly string[]): Promise<Exhibit[]> {
  const [kind = '', ...rest] = names;
  if (isStudioKind(kind)) return studioExhibits(kind, rest);
  try {
    const found: Exhibit[] = [];
    for (const name of names) found.push(...(await show(name)));
    return found;
  } finally {
    await closeLayouts();
  }
}

async function show(name: string): Promise<Exhibit[]> {
  for (const way of ways) {
    const shown = await way(name);
    if (shown) return shown;
  }
  console.error(`Nothing is called "${name}".`);
  return [];
}
