import { Vector3 } from 'three';
import { sharesOf } from '../../../content/kit/paint';
import type { MapDraft, Place, Placed } from '../../../content/maps/kit/MapDraft';
import type { Air } from '../../../content/maps/kit/MapSource';
import type { Bitmap } from '../../art/Bitmap';
import { footprint } from '../footprint';
import { surroundings } from '../ground/soil';
import { meshOf, placeOf } from '../mesh/Stand';
import type { Terrain } from '../Terrain';
import { Plot } from './Plot';

type Color = readonly [red: number, green: number, blue: number];

/** Most pixels along a cell, and along the picture. */
const finest = 18;
const longest = 2048;
/** Light of open ground; lamps go beyond it. */
const open = 0.76;
/** What is left of it in shadows: the cool light of the sky. */
const shadowed: Color = [0.44, 0.5, 0.62];
/** Where things stand close, less light gets in. */
const darkestCorner = 0.42;

/** The light on a map as a picture from above: shadows of all that stands there, and the pools of lamps. */
export function lightMap(
  draft: MapDraft,
  terrain: Terrain,
  [columns, rows]: readonly [number, number],
  { direction }: Air,
): Bitmap {
  const fine = Math.min(finest, Math.floor(longest / (Math.max(columns, rows) + surroundings * 2)));
  const plot = () =>
    new Plot(
      -surroundings,
      -surroundings,
      (columns + surroundings * 2) * fine,
      (rows + surroundings * 2) * fine,
      fine,
    );
  const shadows = plot();
  const corners = plot();
  const [east, down, south] = direction;
  const fall = (x: number, height: number, z: number): Place => [
    -(x - (east / down) * height),
    z - (south / down) * height,
  ];
  for (const placed of draft.things) {
    castShadow(placed, terrain, fall, shadows);
    const foot = footprint(placed, 0.12);
    fillQuad(corners, foot);
  }
  for (const { rect, height } of terrain.levels) {
    if (height === 0) continue;
    const [x, y, width, depth] = rect;
    const top = [
      fall(-x, height, y),
      fall(-x - width, height, y),
      fall(-x - width, height, y + depth),
      fall(-x, height, y + depth),
    ];
    const higher = (px: number, py: number) => terrain.heightAt([px, py]) >= height - 0.01;
    const base: Place[] = [
      [x, y],
      [x + width, y],
      [x + width, y + depth],
      [x, y + depth],
    ];
    fillQuad(shadows, top, higher);
    for (const [i, corner] of base.entries()) {
      const k = (i + 1) % 4;
      fillQuad(shadows, [corner, base[k] ?? corner, top[k] ?? corner, top[i] ?? corner], higher);
    }
  }
  shadows.soften(0.07);
  corners.soften(0.35);
  return compose(shadows, corners, lampsOf(draft, terrain));
}

function castShadow(
  placed: Placed,
  terrain: Terrain,
  fall: (x: number, height: number, z: number) => Place,
  shadows: Plot,
): void {
  const { positions, indices } = meshOf(placed.thing);
  const place = placeOf(placed, terrain);
  const ground = terrain.heightAt(placed.at);
  const point = new Vector3();
  const fallen: Place[] = [];
  for (let i = 0; i < positions.length; i += 3) {
    point.fromArray(positions, i).applyMatrix4(place);
    fallen.push(fall(point.x, Math.max(0, point.y - ground), point.z));
  }
  // what stands in its own shadow is dark by itself
  const foot = footprint(placed);
  const isOwn = foot.length > 0 ? (x: number, y: number) => isWithin(foot, x, y) : undefined;
  for (let i = 0; i < indices.length; i += 3) {
    const [a, b, c] = [0, 1, 2].map((k) => fallen[indices[i + k] ?? 0]);
    if (a && b && c) shadows.fill([a, b, c], isOwn);
  }
}

function fillQuad(
  plot: Plot,
  [a, b, c, d]: readonly Place[],
  spare?: (x: number, y: number) => boolean,
): void {
  if (!a || !b || !c || !d) return;
  plot.fill([a, b, c], spare);
  plot.fill([a, c, d], spare);
}

function isWithin(corners: readonly Place[], x: number, y: number): boolean {
  const sides = corners.map(([fromX, fromY], i) => {
    const [toX, toY] = corners[(i + 1) % corners.length] ?? [fromX, fromY];
    return (toX - fromX) * (y - fromY) - (toY - fromY) * (x - fromX);
  });
  return sides.every((side) => side >= 0) || sides.every((side) => side <= 0);
}

interface Lamp {
  readonly at: Place;
  readonly color: Color;
  readonly radius: number;
}

const lampsOf = ({ things }: MapDraft, terrain: Terrain): Lamp[] =>
  things.flatMap((placed) =>
    placed.thing.glows.map(({ at, color, radius }) => {
      const { x, z } = new Vector3(...at).applyMatrix4(placeOf(placed, terrain));
      return { at: [-x, z] as const, radius: radius * placed.size, color: sharesOf(color) };
    }),
  );

function compose(shadows: Plot, corners: Plot, lamps: readonly Lamp[]): Bitmap {
  const { columns: width, rows: height, fine } = shadows;
  const data = new Uint8Array(width * height * 4).fill(255);
  for (let row = 0; row < height; row++) {
    // scene x runs against the columns of the map
    const y = (row + 0.5) / fine - surroundings;
    const near = lamps.filter(({ at, radius }) => Math.abs(at[1] - y) < radius);
    for (let column = 0; column < width; column++) {
      const x = (column + 0.5) / fine - surroundings;
      const from = row * width + column;
      const shadow = shadows.values[from] ?? 0;
      const corner = 1 - (corners.values[from] ?? 0) * darkestCorner;
      const light = shadowed.map((rest) => open * (1 - shadow * (1 - rest)) * corner);
      for (const { at, color, radius } of near) {
        const away = Math.hypot(at[0] - x, at[1] - y) / radius;
        const strength = away < 1 ? (1 - away) ** 2 * 0.8 : 0;
        for (const [i, part] of color.entries()) light[i] = (light[i] ?? 0) + part * strength;
      }
      const to = (row * width + width - 1 - column) * 4;
      for (const [i, value] of light.entries()) data[to + i] = Math.min(255, Math.round(value * 255));
    }
  }
  return { width, height, data };
}

/** Scene x and z of the picture's corner, then what it covers. */
export const lightMapArea = ([columns, rows]: readonly [number, number]) =>
  [-columns - surroundings, -surroundings, columns + surroundings * 2, rows + surroundings * 2] as const;
