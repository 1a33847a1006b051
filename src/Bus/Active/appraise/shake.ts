import { type Node, realClock, tween } from '#engine';

type Swing = readonly [angle: number, ms: number];

const short: readonly Swing[] = [
  [5, 100],
  [-5, 200],
  [10, 200],
  [-10, 200],
  [10, 200],
  [0, 100],
];

const long: readonly Swing[] = [
  [5, 50],
  ...[-5, 10, -10, 10, -10, 10, -10, 10].map((angle): Swing => [angle, 100]),
  [0, 50],
];

/** Shakes a chest by its handle; completes when it hangs still, and never when its tweens are stopped. */
export async function shake(chest: Node, isLong: boolean): Promise<void> {
  let delay = 0;
  const swings = (isLong ? long : short).map(([rotation, ms]) => {
    const swing = tween.to(chest, { rotation }, ms, { clock: realClock, delay });
    delay += ms;
    return swing;
  });
  await swings.at(-1)?.ended;
}
