import { Assets, Container, NineSliceSprite, Sprite, Text, type Texture } from 'pixi.js';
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

const texts: Text[] = [];
let written = 0;
let hatches: ReturnType<typeof gatherPairs> | undefined;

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

function text({ x, y, alpha, text, size, color, bold, stroke, strokeColor }: DrawnText): Text {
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
    if ('text' in one) texts.push(app.stage.addChild(text(one)));
    else if (texture) app.stage.addChild(picture(one, texture));
  }
  app.render();
};
window.measurements = {
  still: () => repeat(30, () => app.render()),
  /** Rows of a list move; every third time one comes into sight, with three texts of its own. */
  scrolling: () =>
    repeat(40, (i) => {
      app.stage.y = -(i % 3) * 40;
      if (i % 3 === 0) for (const one of texts.slice(3, 6)) one.text = `夜班车${written++}`;
      app.render();
    }),
  /** Hatches, of two pictures each, go to the middle and back. */
  mixing: async () => {
    hatches ??= gatherPairs();
    let frames = 0;
    for (; frames < 70; frames++) {
      const done = 1 - Math.abs(1 - frames / 35);
      for (const { hatch, x, y } of hatches) hatch.position.set((299 - x) * done, (183 - y) * done);
      await app.render();
    }
    return frames;
  },
};

/** Pictures two by two, and where each pair lies. */
function gatherPairs() {
  const pictures = [...app.stage.children];
  return pictures.flatMap((frame, i) => {
    const picture = pictures[i + 1];
    if (i % 2 || !picture) return [];
    const hatch = app.stage.addChild(new Container());
    hatch.addChild(frame, picture);
    return { hatch, x: frame.x, y: frame.y };
  });
}
