/*
 * Checks by pixels and pass counts how 3D nodes take part in the 2D drawing order: covering,
 * clipping, scrolling, scale and visibility. The effects share one private scene that is not
 * itself on the stage; its orthographic camera makes a scene unit as large as a stage unit. Each
 * effect moves its own sprite when it is told its place, so the expected pixels follow from plain
 * stage coordinates.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  boxSprite,
  Camera3D,
  type DrawPlace,
  Scene3D,
  Sprite3DNode,
  stats3D,
  UnlitMaterial,
  Vector3,
} from '#d3';
import { Box, Panel, Shape, set, stage } from '#engine';
import { frames, openStage, pixelAt } from '../../../test/stage';

beforeEach(openStage);

/** Puts its sprite where the node is; units of the scene are those of the stage. */
class Effect extends Sprite3DNode {
  override onPlace({ x, y, scale }: DrawPlace): void {
    if (!this.instance) return;
    // The stage counts from its upper left corner with y downwards, the scene from the centre with
    // y upwards: stage (100, 190) becomes (-275, 477).
    this.instance.localPosition = new Vector3(x - 375, 667 - y, 0);
    this.instance.localScale = new Vector3(scale, scale, scale);
  }
}

function privateScene(): Scene3D {
  const scene = new Scene3D();
  const camera = scene.world.addChild(new Camera3D());
  camera.orthographic = true;
  camera.verticalSize = 1334;
  camera.localPosition = new Vector3(0, 0, 500);
  return scene;
}

const scene = privateScene();

/** A square of 100 around its place. */
function effect(color: readonly [number, number, number], x: number, y: number): Effect {
  const node = new Effect();
  const square = scene.world.addChild(boxSprite(100, 100, 1));
  const material = new UnlitMaterial();
  material._Color = [...color, 1];
  if (square.renderer) square.renderer.material = material;
  return set(node, { scene, instance: square, x, y });
}

const shape = (color: string, x: number, y: number, width: number, height: number): Shape =>
  set(new Shape(), { color, x, y, width, height });

test('an effect lies between two pictures, moves with its list and ends at the edge, as later pictures do', () => {
  const list = stage.addChild(set(new Panel(), { scroll: 'vertical', width: 200, height: 200 }));
  list.addChild(shape('#ff0000', 0, 0, 200, 600));
  list.addChild(effect([0, 1, 0], 100, 190));
  list.addChild(shape('#0000ff', 0, 180, 90, 200));
  // The green square spans x 50 to 150 and y 140 to 240. At y 130 there is still red, and at x 60
  // the blue shape, which begins at y 180, lies over the green.
  expect([pixelAt(100, 130), pixelAt(100, 150), pixelAt(60, 190)]).toEqual(['255,0,0', '0,255,0', '0,0,255']);
  // Green and blue both reach below y 200, but the list is 200 high and cuts them there.
  expect([pixelAt(100, 210), pixelAt(60, 210)]).toEqual(['0,0,0', '0,0,0']);
  list.scrollBar.value = 50;
  // Scrolled by 50, the green square spans y 90 to 190, so red shows again at y 195; blue ends at
  // x 90.
  expect([pixelAt(100, 100), pixelAt(100, 195)]).toEqual(['0,255,0', '255,0,0']);
  stage.addChild(shape('#ffffff', 0, 0, 750, 1334));
  expect(pixelAt(100, 100)).toBe('255,255,255');
});

test('neighbours share a pass, a picture between them splits it', () => {
  const page = stage.addChild(new Box());
  page.addChild(effect([0, 1, 0], 100, 100));
  page.addChild(effect([1, 1, 0], 300, 100));
  frames();
  expect(stats3D.passes).toBe(1);
  // Index 1 puts the shape between the two effects, so they no longer share an instruction.
  page.addChild(shape('#ff0000', 0, 0, 10, 10), 1);
  frames();
  expect([stats3D.passes, pixelAt(100, 100), pixelAt(300, 100)]).toEqual([2, '0,255,0', '255,255,0']);
});

test('an effect covers the map before it in the order', () => {
  const map = stage.addChild(new Scene3D());
  map.world.addChild(new Camera3D()).localPosition = new Vector3(0, 0, 2);
  map.world.addChild(boxSprite(1, 1, 1));
  expect(pixelAt(375, 667)).toBe('255,255,255');
  stage.addChild(effect([0, 1, 0], 375, 667));
  // Scene and effect are neighbours in the order and share one pass; the effect still wins because
  // DrawPass clears the depth before it draws waiting sprites.
  expect([pixelAt(375, 667), stats3D.passes]).toEqual(['0,255,0', 1]);
});

test('what its parent says of scale and visibility holds for an effect', () => {
  const page = stage.addChild(new Box());
  const node = page.addChild(effect([0, 1, 0], 100, 100));
  page.scaleX = page.scaleY = 0.5;
  // At half scale the square spans 25 to 75 in both directions, so 70 is inside and 80 outside.
  expect([pixelAt(50, 50), pixelAt(70, 50), pixelAt(80, 50)]).toEqual(['0,255,0', '0,255,0', '0,0,0']);
  page.visible = false;
  expect(pixelAt(50, 50)).toBe('0,0,0');
  expect(node.width).toBe(0);
});
