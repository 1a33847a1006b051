import { loader } from '#engine';

const name = /"([^"]+\.(?:png|jpg|scene|prefab))"/g;
const font = /"font":"(\w+)"/g;

/** Loads a layout with all pictures, fonts and layouts that it names. */
export async function loadLayout(path: string): Promise<void> {
  await loader.load([path]);
  const text = JSON.stringify(loader.get(path)) ?? '';
  const files = new Set([...text.matchAll(name)].map(([, file = '']) => loader.atlasMap[file] ?? file));
  for (const [, family] of text.matchAll(font)) files.add(`uiRes/bmfonts/${family}.fnt`);
  await Promise.all(
    [...files].map((file) => (/\.(scene|prefab)$/.test(file) ? loadLayout(file) : loader.load([file]))),
  );
}
