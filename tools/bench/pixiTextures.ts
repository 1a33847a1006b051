import { Assets, Rectangle, Texture } from 'pixi.js';
import type { AtlasFile } from '#engine';

/** The pictures of some atlases, by their paths. */
export async function loadAtlases(paths: readonly string[]): Promise<Map<string, Texture>> {
  const textures = new Map<string, Texture>();
  for (const path of paths) {
    const atlas: AtlasFile = await (await fetch(`/${path}`)).json();
    const folder = path.slice(0, path.lastIndexOf('/') + 1);
    const sheets = await Promise.all(atlas.pages.map((page) => Assets.load<Texture>(`/${folder}${page}`)));
    for (const [name, [page, x, y, width, height, left, top, fullWidth, fullHeight]] of Object.entries(
      atlas.frames,
    )) {
      const options = {
        source: sheets[page]?.source ?? Texture.EMPTY.source,
        frame: new Rectangle(x, y, width, height),
      };
      const cutOff = fullWidth && fullHeight;
      textures.set(
        name,
        new Texture(
          cutOff
            ? {
                ...options,
                orig: new Rectangle(0, 0, fullWidth, fullHeight),
                trim: new Rectangle(left, top, width, height),
              }
            : options,
        ),
      );
    }
  }
  return textures;
}

/** The client's font. */
export async function loadFonts(): Promise<void> {
  for (const weight of ['regular', 'bold']) {
    const face = new FontFace('Vorlane', `url(/fonts/vorlane-${weight}.woff2)`, {
      weight: weight === 'bold' ? '700' : '400',
    });
    document.fonts.add(await face.load());
  }
}
