import { Image, type Point, realClock, set, sineIn, stage, tween } from '#engine';

/** More pictures in the air would cost time and show nothing. */
const most = 24;
/** How far around its start a picture may set out, when there are several. */
const scatter: Point = { x: 100, y: 200 };
/** Above all layers. */
const aboveLayers = 1000;

interface Flight {
  readonly skin: string;
  /** Pictures from each start; 1 when absent. */
  readonly count?: number;
  /** How long they fly. */
  readonly ms?: number;
}

let inAir = 0;

/** Lets pictures fly from places of the stage to one, where they vanish. Completes when all have arrived. */
export async function fly(
  from: Point | readonly Point[],
  to: Point,
  { skin, count = 1, ms = 1000 }: Flight,
): Promise<void> {
  const starts = [from].flat().flatMap((start) => Array<Point>(count).fill(start));
  const isSingle = starts.length === 1;
  await Promise.all(starts.slice(0, most - inAir).map((start) => flyOne(start, to, { skin, ms, isSingle })));
}

/** A single picture keeps upright and starts where it stands; of several each takes a way of its own. */
function flyOne(
  start: Point,
  end: Point,
  { skin, ms, isSingle }: { skin: string; ms: number; isSingle: boolean },
): Promise<void> {
  const near = (): Point =>
    isSingle ? start : { x: start.x + Math.random() * scatter.x, y: start.y + Math.random() * scatter.y };
  const first = near();
  const middle = near();
  const picture = set(stage.addChild(new Image()), {
    skin,
    anchorX: 0.5,
    anchorY: 0.5,
    touchable: false,
    zOrder: aboveLayers,
    ...first,
  });
  inAir++;
  const way = { done: 0 };
  const turn = isSingle ? 0 : Math.random() * 720;
  const onUpdate = (): void => {
    const { done } = way;
    const left = 1 - done;
    const on = (axis: 'x' | 'y'): number =>
      left * left * first[axis] + 2 * left * done * middle[axis] + done * done * end[axis];
    set(picture, {
      x: on('x'),
      y: on('y'),
      rotation: turn * done,
      scaleX: 1 - done / 2,
      scaleY: 1 - done / 2,
    });
  };
  return new Promise((arrived) => {
    const onEnd = (): void => {
      inAir--;
      picture.destroy();
      arrived();
    };
    tween.to(way, { done: 1 }, ms, { ease: sineIn, clock: realClock, onUpdate, onEnd });
  });
}
