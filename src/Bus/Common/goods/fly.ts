import { Image, type Node, type Point, realClock, set, sineIn, stage, tween } from '#engine';
import type { LayerType } from '#src/Const/LayerType';

/** More pictures in the air would cost time and show nothing. */
const most = 24;
/** Several pictures set out from within this distance of their start. */
const scatter = 100;
/** Above all layers. */
const aboveLayers = 1000;

interface Flight {
  /** Of several, each picture has one by chance. */
  readonly skin: string | readonly string[];
  /** Pictures from each place; 1 when absent. */
  readonly count?: number;
  /** How long they fly. */
  readonly ms?: number;
  /** How large the smallest and the largest set out; 1 when absent. */
  readonly scale?: readonly [least: number, most: number];
  /** Above which they don't rise; above all when absent. */
  readonly layer?: LayerType;
}

let inAir = 0;

/** The middle of a node on the stage, from which things fly or to which they do. */
export const middleOf = (node: Node): Point => node.toStage(node.width / 2, node.height / 2);

/** Lets pictures fly from places of the stage to one, where they vanish. Completes when all have arrived. */
export async function fly(
  from: Point | readonly Point[],
  to: Point,
  { skin, count = 1, ms = 1000, scale: [small, large] = [1, 1], layer }: Flight,
): Promise<void> {
  const skins = [skin].flat();
  const starts = [from].flat().flatMap((start) => Array<Point>(count).fill(start));
  const isSwarm = starts.length > 1;
  const flights = starts.slice(0, most - inAir).map((start) => {
    // of a swarm each turns, and goes a way of its own
    const way = isSwarm ? { start: near(start), by: near(start), end: to } : { start, by: start, end: to };
    const picture = new Image();
    set(picture, {
      skin: skins[Math.floor(Math.random() * skins.length)] ?? '',
      anchorX: 0.5,
      anchorY: 0.5,
      touchable: false,
      zOrder: aboveLayers,
    });
    if (layer === undefined) stage.addChild(picture);
    else m.gLayerMgr.addToLayerByType(picture, layer);
    const size = small + Math.random() * (large - small);
    return flyOne(picture, { ...way, size }, isSwarm ? Math.random() * 720 : 0, ms);
  });
  await Promise.all(flights);
}

function near({ x, y }: Point): Point {
  const away = (): number => (2 * Math.random() - 1) * scatter;
  return { x: x + away(), y: y + away() };
}

/** A curve that leaves its start towards another point. */
interface Way {
  readonly start: Point;
  readonly by: Point;
  readonly end: Point;
  /** Of the picture at the start; it ends with half of it. */
  readonly size: number;
}

function flyOne(picture: Image, { start, by, end, size }: Way, turn: number, ms: number): Promise<void> {
  const flight = { done: 0 };
  const place = (): void => {
    const { done } = flight;
    const on = (axis: 'x' | 'y'): number =>
      (1 - done) ** 2 * start[axis] + 2 * (1 - done) * done * by[axis] + done ** 2 * end[axis];
    const scale = size * (1 - done / 2);
    set(picture, { x: on('x'), y: on('y'), rotation: turn * done, scaleX: scale, scaleY: scale });
  };
  place();
  inAir++;
  return new Promise((arrive) => {
    const onEnd = (): void => {
      inAir--;
      picture.destroy();
      arrive();
    };
    tween.to(flight, { done: 1 }, ms, { ease: sineIn, clock: realClock, onUpdate: place, onEnd });
  });
}
