import { Rectangle, Texture, TextureSource } from 'pixi.js';
import { expect, test } from 'vitest';
import { partOf } from './strips';
import { Texture2D } from './Texture2D';

test('a part of a strip that lies inside an atlas page is cut from its place there', () => {
  const page = new TextureSource({ width: 64, height: 64 });
  const strip = new Texture2D(new Texture({ source: page, frame: new Rectangle(20, 10, 8, 12) }));
  const last = partOf(strip, 'down', 3, 2);
  expect(last?.texture?.frame).toMatchObject({ x: 20, y: 18, width: 8, height: 4 });
});
