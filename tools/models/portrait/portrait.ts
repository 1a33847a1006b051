import { Euler, MathUtils, Quaternion, Vector3 } from 'three';
import { paletteHeight, paletteSvg, paletteWidth } from '../../../content/kit/paint';
import { lightOn, shineOn } from '../../../content/kit/sunlight';
import type { Model } from '../../../content/models/kit/Model';
import type { Bitmap } from '../../art/Bitmap';
import { rasterise } from '../../art/rasterise';
import type { Shape } from '../mesh/Shape';
import { type Weave, weave } from '../mesh/weave';
import { Canvas } from './Canvas';

/** Pixels; the figure stands on the middle of the lower edge. */
const [width, height, margin] = [420, 600, 24];
/** People are all shown at the same size: pixels for one unit at the most. */
const largest = 286;
/** From the front, a little from the side and from above. */
const view = new Quaternion().setFromEuler(
  new Euler(MathUtils.degToRad(7), MathUtils.degToRad(-24), 0, 'XYZ'),
);
/** The last columns of the palette give light of their own. */
const firstGlow = 60 / 64;

/** A full-length picture of a model, as the client would light it. */
export function portrait(model: Model, shape: Shape): Bitmap {
  const { mesh, corners } = pose(model, shape);
  const [left, right] = rangeOf(corners.map(({ x }) => x));
  const [low, high] = rangeOf(corners.map(({ y }) => y));
  const scale = Math.min(largest, (width - margin) / (right - left), (height - margin * 2) / (high - low));
  const canvas = new Canvas(width, height);
  const ground = height - margin * 1.5;
  canvas.shadow(width / 2, ground, Math.min(width * 0.42, (right - left) * 0.36 * scale));
  place(corners, scale, [(left + right) / 2, low], [width / 2, ground]);
  draw(canvas, mesh, corners);
  return canvas.bitmap();
}

/** Pixels along one side of a head's picture. */
const headSize = 128;
/** How much of the picture a head fills, and how much of a broad figure there is around it at least. */
const [headShare, bodyShare] = [0.6, 0.42];
/** A head is at most so much higher than wide: crests and aerials may leave the picture. */
const tallest = 1.25;

/** Head and shoulders, for cells; what has no head shows whole. */
export function bust(model: Model, shape: Shape): Bitmap {
  const { mesh, corners, skull } = pose(model, shape);
  const head = skull.length > 0 ? skull : corners;
  const [left, right] = rangeOf(head.map(({ x }) => x));
  const [low, high] = rangeOf(head.map(({ y }) => y));
  const [from, to] = rangeOf(corners.map(({ x }) => x));
  const height = Math.min(high - low, (right - left) * tallest);
  const share = skull.length > 0 ? headShare : 0.92;
  const scale = headSize / Math.max(height / share, (right - left) / share, (to - from) * bodyShare);
  const canvas = new Canvas(headSize, headSize);
  place(corners, scale, [(left + right) / 2, low + height / 2], [headSize / 2, headSize * 0.47]);
  draw(canvas, mesh, corners);
  return canvas.bitmap();
}

/** Pixels of a card, and how much higher than it a figure is. */
const [cardWidth, cardHeight, bodyHeight] = [120, 270, 1.3];

/** A narrow picture of a hero from the head to the knees. */
export function card(model: Model, shape: Shape): Bitmap {
  const { mesh, corners, skull } = pose(model, shape);
  const [left, right] = rangeOf(skull.map(({ x }) => x));
  const [low] = rangeOf(corners.map(({ y }) => y));
  const [, top] = rangeOf(skull.map(({ y }) => y));
  const canvas = new Canvas(cardWidth, cardHeight);
  const scale = (cardHeight * bodyHeight) / (top - low);
  place(corners, scale, [(left + right) / 2, top], [cardWidth / 2, cardHeight * 0.12]);
  draw(canvas, mesh, corners);
  return canvas.bitmap();
}

/** A model at rest, as its viewer sees it. */
function pose({ clips }: Model, shape: Shape) {
  const faces = shape.inPose((clips.freeidle ?? clips.idle)?.pose(0) ?? {});
  const mesh = weave(faces, []);
  const skull = faces
    .filter(({ bone }) => bone === 'skull')
    .flatMap((face) => face.corners.map((corner) => corner.clone().applyQuaternion(view)));
  return { mesh, corners: placesOf(mesh.positions), skull };
}

type Point = readonly [x: number, y: number];

/** Brings corners to pixels, so that one point of the model lies at one of the picture. */
function place(corners: readonly Vector3[], scale: number, [x, y]: Point, [toX, toY]: Point): void {
  for (const corner of corners) {
    corner.set((corner.x - x) * scale + toX, toY - (corner.y - y) * scale, corner.z);
  }
}

function draw(canvas: Canvas, { normals, places, indices }: Weave, corners: readonly Vector3[]): void {
  const palette = rasterise(paletteSvg());
  const turned = placesOf(normals);
  for (let i = 0; i < indices.length; i += 3) {
    const [a = 0, b = 0, c = 0] = indices.subarray(i, i + 3);
    const { x, y, z } = turned[a] ?? new Vector3();
    const [light, shine] = [lightOn([x, y, z]), shineOn([x, y, z])];
    const u = places[a * 2] ?? 0;
    const column = Math.floor(u * paletteWidth);
    const [va = 0, vb = 0, vc = 0] = [a, b, c].map((corner) => places[corner * 2 + 1]);
    const [p, q, r] = [corners[a], corners[b], corners[c]];
    if (!p || !q || !r) continue;
    canvas.triangle(p, q, r, (s, t) => {
      const shade = va + (vb - va) * s + (vc - va) * t;
      const at = (Math.floor(shade * paletteHeight) * paletteWidth + column) * 4;
      return [0, 1, 2].map((channel) => {
        const paint = palette.data[at + channel] ?? 0;
        return u > firstGlow
          ? paint
          : paint * (light[channel] ?? 1) + (shine[channel] ?? 0) * (1 - shade) * 255;
      });
    });
  }
}

/** Triples of numbers as they are seen by the viewer. */
const placesOf = (numbers: Float32Array): Vector3[] =>
  Array.from({ length: numbers.length / 3 }, (_, i) =>
    new Vector3().fromArray(numbers, i * 3).applyQuaternion(view),
  );

const rangeOf = (values: readonly number[]): readonly [number, number] => [
  values.reduce((a, b) => Math.min(a, b), Infinity),
  values.reduce((a, b) => Math.max(a, b), -Infinity),
];
