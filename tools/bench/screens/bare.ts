import { Assets, type Container, NineSliceSprite, Sprite, Text, type Texture } from 'pixi.js';
import { repeat } from '../measure';
import { loadAtlases, loadFonts } from '../pixiTextures';
import { startPixi } from '../startPixi';
import type { Drawn, DrawnPicture, DrawnText } from './drawn';

declare global {
  interface Window {
    /** Draws what a screen of the game shows. */
    redraw: (drawn: readonly Drawn[]) => Promise<void>;
  }
}

/** The plain way to draw a screen with PixiJS alone. */
const app = await startPixi({ backgroundColor: 0 });
app.canvas.style.display = 'block';
await loadFonts();
const atlasOf: Readonly<Record<string, string>> = await (await fetch('/fileconfig.json')).json();

function picture({ x, y, width, height, alpha, grid }: DrawnPicture, texture: Texture): Container {
  const [topHeight, rightWidth, bottomHeight, leftWidth] = grid.split(',').map(Number);
  const sprite = grid
    ? new NineSliceSprite({ texture, topHeight, rightWidth, bottomHeight, leftWidth })
    : new Sprite(texture);
  sprite.setSize(width, height);
  sprite.position.set(x, y);
  sprite.alpha = alpha;
  return sprite;
}

function text({ x, y, alpha, text, size, color, bold, stroke, strokeColor }: DrawnText): Container {
  const style = {
    fontFamily: 'Vorlane',
    fontSize: size,
    fontWeight: bold ? 'bold' : 'normal',
    fill: color,
    stroke: { color: strokeColor, width: stroke, join: 'round' },
  } as const;
  return new Text({ text, position: { x, y }, alpha, style });
}

window.redraw = async (drawn) => {
  const skins = drawn.flatMap((one) => ('skin' in one ? one.skin : []));
  const atlases = new Set(skins.flatMap((skin) => atlasOf[skin] ?? []));
  const textures = await loadAtlases([...atlases]);
  for (const skin of skins) {
    if (!textures.has(skin)) textures.set(skin, await Assets.load<Texture>(`/${skin}`));
  }
  for (const one of drawn) {
    const texture = 'skin' in one ? textures.get(one.skin) : undefined;
    if ('text' in one) app.stage.addChild(text(one));
    else if (texture) app.stage.addChild(picture(one, texture));
  }
  app.render();
};
window.measurements = {
  still: () => repeat(30, () => app.render()),
  scrolling: () =>
    repeat(40, (i) => {
      app.stage.y = -i * 40;
      app.render();
    }),
};
