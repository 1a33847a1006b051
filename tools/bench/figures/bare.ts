/*
 * Draws a walking crowd with three.js and lays a second, clear PixiJS canvas with names and bars
 * over it. In a step the heroes move first, then three.js draws, then the plates follow the heads
 * on the screen. Goals, names and shares come from the same functions as in the game's version, so
 * both show the same.
 */
import { Container, Sprite, Text, Texture } from 'pixi.js';
import { Vector3 } from 'three';
import { repeat } from '../measure';
import { threeCrowd } from '../models/threeCrowd';
import { startPixi } from '../startPixi';
import { goalOf, nameOf, shareOf, speed } from './walk';

/** The plain way to draw the same with three.js, and names and bars over it with PixiJS. */
const { camera, heroes, draw } = await threeCrowd();
const app = await startPixi({ backgroundAlpha: 0 });
app.canvas.style.cssText = 'position: absolute; left: 0; top: 0';
/**
 * The font has to be there before the names are made, or they would be drawn in another one.
 */
const face = new FontFace('Vorlane', 'url(/fonts/vorlane-bold.woff2)', { weight: '700' });
document.fonts.add(await face.load());

/**
 * A dark ground 96 wide with a coloured part inside, one pixel from the edge: a share of 0.5 makes
 * it 47 wide, from -47 to 0.
 */
function bar(share: number, y: number, height: number, color: number): Sprite[] {
  const parts = [
    { x: -48, width: 96, height, tint: 0x05080c, y },
    { x: -47, width: 94 * share, height: height - 2, tint: color, y: y + 1 },
  ];
  return parts.map(({ x, y, width, height, tint }) => {
    const sprite = new Sprite({ texture: Texture.WHITE, x, y, tint });
    sprite.setSize(width, height);
    return sprite;
  });
}

const plates = heroes.map((_, i) => {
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
  // The second bar runs against the first: a share of 0.5 gives 0.55, as now_power does in
  // game.ts.
  plate.addChild(name, ...bar(shareOf(i), -24, 14, 0x62d04a), ...bar(1 - 0.9 * shareOf(i), -9, 8, 0x43b8e8));
  return plate;
});
const heads = heroes.map((hero) => hero.getObjectByName('head') ?? hero);
const goals = heroes.map((hero, i) => goalOf(i, hero.position.x).x);
const place = new Vector3();

function step(): void {
  for (const [i, hero] of heroes.entries()) {
    const goal = goals[i] ?? 0;
    const way = goal - hero.position.x;
    // When less than one step is left, the next goal is chosen, but this step still goes towards
    // the old one.
    if (Math.abs(way) < speed * 0.016) goals[i] = goalOf(i, goal).x;
    hero.position.x += Math.sign(way) * speed * 0.016;
    hero.rotation.y = (Math.sign(way) * Math.PI) / 2;
  }
  draw();
  for (const [i, head] of heads.entries()) {
    // Read after draw, because three.js brings the world matrices up to date when it renders.
    // Projected places run from -1 to 1 with y upwards: x 0 and y 0.5 become 375 and 333.5 on the
    // screen.
    place.setFromMatrixPosition(head.matrixWorld).project(camera);
    plates[i]?.position.set(((place.x + 1) / 2) * 750, ((1 - place.y) / 2) * 1334);
  }
  app.render();
}

window.measurements = { crowd: () => repeat(30, step) };
