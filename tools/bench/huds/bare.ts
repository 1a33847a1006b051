/*
 * Draws a crowd of plates, a name over two bars, and the numbers that fly off fighters who are
 * hit, straight from PixiJS objects. One frame counter drives it all: a step moves the plates,
 * hits one fighter in every other frame, then ages and places the numbers and renders last.
 * Numbers that have flown are kept in a list and used again, not destroyed.
 */
import { Assets, BitmapText, Container, Sprite, Text, Texture } from 'pixi.js';
import { repeat } from '../measure';
import { loadFonts } from '../pixiTextures';
import { startPixi } from '../startPixi';
import { flight, hitOf, huds, nameOf, placeOf } from './scene';

/** The plain way to draw the same names, bars and numbers with PixiJS alone. */
const app = await startPixi({ backgroundColor: 0 });
await loadFonts();
await Assets.load('/uiRes/bmfonts/w_bmf.fnt');

function bar(y: number, height: number, color: number): Sprite {
  const sprite = new Sprite({ texture: Texture.WHITE, x: -47, y, tint: color });
  sprite.setSize(94, height);
  return sprite;
}

const plates = Array.from({ length: huds.count }, (_, i) => {
  const plate = app.stage.addChild(new Container());
  const name = new Text({
    text: nameOf(i),
    anchor: { x: 0.5, y: 0 },
    position: { x: 0, y: -52 },
    style: {
      fontFamily: 'Vorlane',
      fontSize: 20,
      fontWeight: 'bold',
      fill: '#ffffff',
      stroke: { color: '#0d131b', width: 4, join: 'round' },
    },
  });
  const life = bar(-23, 12, 0xe04040);
  plate.addChild(name, bar(-24, 14, 0x05080c), life, bar(-9, 8, 0x05080c), bar(-8, 6, 0x43b8e8));
  return { plate, life, health: huds.health as number };
});

interface Flying {
  readonly label: BitmapText;
  x: number;
  y: number;
  age: number;
}

const numbers: Flying[] = [];
let frame = 0;

/** Takes the number that has flown longest, once there are enough. */
function hurt(index: number): void {
  const target = plates[index];
  if (!target) return;
  const hit = hitOf(frame);
  // A hit that would take the last of the health fills it up again instead, so the bar never stays
  // empty. In frame 2 the hit is 100 + 74 = 174, which leaves 4826 of 5000 and a bar about 90.7
  // wide.
  target.health = target.health > hit ? target.health - hit : huds.health;
  target.life.width = (94 * target.health) / huds.health;
  const oldest = numbers.find(({ age }) => age >= flight);
  const number = oldest ?? {
    label: app.stage.addChild(new BitmapText({ text: '', style: { fontFamily: 'w_bmf', fontSize: 44 } })),
    x: 0,
    y: 0,
    age: 0,
  };
  if (!oldest) numbers.push(number);
  number.label.text = `-${hit}`;
  number.label.visible = true;
  Object.assign(number, { x: target.plate.x, y: target.plate.y - 60, age: 0 });
}

function step(): void {
  frame++;
  for (const [index, { plate }] of plates.entries()) {
    const { x, y } = placeOf(index, frame);
    plate.position.set(x, y);
  }
  if (frame % huds.framesPerHit === 0) hurt((frame / huds.framesPerHit) % huds.count);
  for (const number of numbers) {
    const { label, x, y } = number;
    const share = ++number.age / flight;
    label.position.set(x + 90 * share, y - 90 * share);
    label.scale.set(share < 0.2 ? 1.2 : 1);
    label.alpha = share < 0.5 ? 1 : 2 - 2 * share;
    label.visible = share < 1;
  }
  app.render();
}
// A number made in frame 2 reaches age 56 in frame 57 and is free for the hit in frame 58. These
// steps therefore fill the list with 28 labels, and later steps add none.
repeat(100, step);

window.measurements = { crowd: () => repeat(100, step) };
