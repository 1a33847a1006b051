import { existsSync, readdirSync, statSync } from 'node:fs';
import { decode } from '../art/pictureFiles';
import { Photographer } from './Photographer';
import type { Exhibit } from './sheet';

const root = 'build/res';
const layoutFile = /\.(scene|prefab)$/;

let photographer: Promise<Photographer> | null = null;

/** A layout, or all of a folder, as the client draws them; null for what is neither. */
export async function layoutExhibits(name: string): Promise<Exhibit[] | null> {
  const paths = layoutsOf(name);
  if (paths.length === 0) return null;
  photographer ??= Photographer.start();
  const exhibits: Exhibit[] = [];
  for (const path of paths) {
    const png = await (await photographer).photograph(path);
    exhibits.push({ name: path, bitmap: decode(png, '.png') });
  }
  return exhibits;
}

/** Closes the browser that the first layout has opened. */
export async function closeLayouts(): Promise<void> {
  await (await photographer)?.close();
}

function layoutsOf(name: string): string[] {
  const file = [name, `${name}.scene`, `${name}.prefab`].find(
    (path) => layoutFile.test(path) && existsSync(`${root}/${path}`),
  );
  if (file) return [file];
  if (!existsSync(`${root}/${name}`) || !statSync(`${root}/${name}`).isDirectory()) return [];
  const files = readdirSync(`${root}/${name}`, { recursive: true, encoding: 'utf8' });
  return files.filter((path) => layoutFile.test(path)).map((path) => `${name}/${path.replaceAll('\\', '/')}`);
}
