import { type Point, realClock } from '#engine';
import { format } from '#src/Torv/TorvCore/utils/format';
import { pause } from '#src/Torv/TorvCore/utils/pause';
import { LUEMgr } from '#src/Torv/TorvEngine/EngineUI/LUEMgr';
import { fly } from '../goods/fly';

/** ms that stars fly, and for which no others follow them. */
const flight = 1000;
const balls = ['ball_blue', 'ball_green'];

/** What a view loads that lets stars fly. */
export const starFiles = balls.map((ball) => format(LUEMgr.URL, `${ball}.atlas`));

let lastStart = Number.NEGATIVE_INFINITY;

/**
 * Lets balls of light fly from the fallen to what they bring. Completes when they arrive; with false, and as late, when
 * others are on their way.
 */
export async function flyStars(from: readonly Point[], to: Point, count: number): Promise<boolean> {
  if (from.length === 0 || realClock.now - lastStart < flight) {
    await pause(flight);
    return false;
  }
  lastStart = realClock.now;
  await fly(from, to, { skin: balls.map((ball) => `${ball}/03.png`), count, ms: flight, scale: [0.1, 0.6] });
  return true;
}
