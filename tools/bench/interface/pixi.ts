/*
 * Draws the bag and the labels with bare PixiJS objects and offers the measurements on `window`.
 * Textures and fonts are awaited before a sprite or text is built. Panel and label box are built
 * once; the drawing measurements put the one they need on the stage through `show` and then move,
 * rewrite or just render it, while `layout` only creates objects.
 */
import { Container, Graphics, Sprite, Text } from 'pixi.js';
import { repeat } from '../measure';
import { loadAtlases, loadFonts } from '../pixiTextures';
import { startPixi } from '../startPixi';
import { bag, cellsOf, labelCount, labelPlace, labelText } from './scene';

/** The plain way to draw the same with PixiJS alone. */
const app = await startPixi({ backgroundColor: 0 });
app.canvas.style.display = 'block';

const textures = await loadAtlases(bag.atlases);
await loadFonts();

/**
 * Without `size` the sprite keeps the size of its texture, as the frame of a cell does.
 */
function picture(name: string, x = 0, y = 0, size?: number): Sprite {
  const sprite = new Sprite(textures.get(name));
  sprite.position.set(x, y);
  if (size) sprite.setSize(size, size);
  return sprite;
}

function makeCell(record: ReturnType<typeof cellsOf>[number]): Container {
  const cell = new Container();
  const count = new Text({
    text: record.count,
    anchor: { x: 1, y: 0 },
    position: { x: bag.count.x, y: bag.count.y },
    style: {
      fontFamily: 'Vorlane',
      fontSize: bag.count.size,
      fontWeight: 'bold',
      fill: '#ffffff',
      stroke: { color: '#0d131b', width: bag.count.stroke, join: 'round' },
    },
  });
  cell.addChild(
    picture(record.frame),
    picture(record.icon, bag.icon.x, bag.icon.y, bag.icon.size),
    ...record.stars.map((star, i) =>
      picture(star, bag.star.x + i * bag.star.size, bag.star.y, bag.star.size),
    ),
    count,
  );
  return cell;
}

const panel = new Container();
const content = new Container();
panel.addChild(content);
// The mask becomes a child of the panel too, so that it follows the panel's transform.
panel.mask = new Graphics().rect(0, 0, bag.width, bag.height).fill(0xffffff);
panel.addChild(panel.mask as Graphics);
const pitch = bag.cell + bag.gap;
for (let page = 0; page < bag.pages; page++) {
  for (const [i, record] of cellsOf(page).entries()) {
    const cell = content.addChild(makeCell(record));
    // Pages lie side by side with a pitch of 92 + 37 = 129: cell 7 of page 1 is at x = 645 + 2 ×
    // 129 = 903, y = 129.
    cell.position.set(
      page * bag.columns * pitch + (i % bag.columns) * pitch,
      Math.floor(i / bag.columns) * pitch,
    );
  }
}

const labelBox = new Container();
const labels = Array.from({ length: labelCount }, (_, i) => {
  const [x, y] = labelPlace(i);
  return labelBox.addChild(
    new Text({ position: { x, y }, style: { fontFamily: 'Vorlane', fontSize: 24, fill: '#ffffff' } }),
  );
});

function show(container: Container): void {
  // A container already shown costs no render here, so a repeated call draws only its own frames.
  if (container.parent === app.stage) return;
  app.stage.removeChildren();
  app.stage.addChild(container);
  app.render();
  app.render();
}

window.measurements = {
  picture: () => {
    show(panel);
    content.x = 0;
    app.render();
    return 1;
  },
  still: () => {
    show(panel);
    return repeat(100, () => app.render());
  },
  scrolling: () => {
    show(panel);
    // That is 6 × 5 × 129 − 700 = 3170. The 40 steps reach 39 × 25 = 975, so the remainder doesn't
    // wrap.
    const range = bag.pages * bag.columns * pitch - bag.width;
    const steps = repeat(40, (i) => {
      content.x = -((i * 25) % range);
      app.render();
    });
    // `still` doesn't set the position itself, so it is put back here.
    content.x = 0;
    return steps;
  },
  labels: () => {
    show(labelBox);
    return repeat(20, (step) => {
      for (const [i, label] of labels.entries()) {
        label.text = labelText(i, step);
        // Reading the width has the new text measured in each step.
        void label.width;
      }
      app.render();
    });
  },
  /** The bare objects that a layout of 400 nodes needs. */
  layout: () =>
    repeat(50, () => {
      const root = new Container();
      for (let i = 0; i < 50; i++) {
        const cell = root.addChild(new Container());
        for (let part = 0; part < 6; part++) cell.addChild(new Sprite());
        cell.addChild(new Text());
      }
    }),
};
