/*
 * Draws the still pictures, the texts and the chests with PixiJS alone, as the baseline for the
 * game's own board. One ticker listener moves all chests according to a shared time. The
 * measurement sets that time back and drives the ticker by hand in steps of 16 ms.
 */
import { Assets, Sprite, Text, type Texture } from 'pixi.js';
import { flight, middle, picture, places } from '#src/Bus/Active/appraise/flight';
import { repeat } from '../measure';
import { loadAtlases, loadFonts } from '../pixiTextures';
import { startPixi } from '../startPixi';
import { pictures, textPlace, texts } from './scene';

const app = await startPixi({ backgroundColor: 0 });
const textures = await loadAtlases(['res/atlas/uiRes/appraise.atlas']);
await loadFonts();
for (const { path, x, y } of pictures) {
  app.stage.addChild(new Sprite({ texture: await Assets.load<Texture>(`/${path}`), x, y }));
}
for (const [i, text] of texts.entries()) {
  const style = { fontFamily: 'Vorlane', fontSize: 24, fill: '#ffffff' };
  app.stage.addChild(new Text({ text, position: textPlace(i), style }));
}
const chests = places.map(() =>
  app.stage.addChild(new Sprite({ texture: textures.get(picture()), anchor: { x: 0.5, y: 0 } })),
);

/**
 * Slow at both ends: a share of 0.25 gives 0.03125, 0.5 gives 0.5, and 0.75 gives 0.96875.
 */
const eased = (share: number): number => (share < 0.5 ? 8 * share ** 4 : 1 - 8 * (1 - share) ** 4);

/** ms since the first chest has begun to fly. */
let passed = 0;

/** The plain way to send sprites to their places, one after the other. */
app.ticker.add(({ deltaMS }) => {
  passed += deltaMS;
  for (const [i, chest] of chests.entries()) {
    const { x, y } = places[i] ?? middle;
    // Chest i waits for i flights. After 2.5 flights, chests 0 and 1 have arrived, chest 2 is at
    // share 0.5, and the later ones are still in the middle.
    const way = eased(Math.min(1, Math.max(0, passed / flight - i)));
    chest.position.set(middle.x + way * (x - middle.x), middle.y + way * (y - middle.y));
  }
});
/**
 * Goes on over all rounds and is not set back like passed: the ticker counts no time when its
 * clock does not advance.
 */
let time = performance.now();

window.measurements = {
  chests: () => {
    passed = 0;
    return repeat((places.length * flight) / 16, () => {
      time += 16;
      app.ticker.update(time);
    });
  },
};
