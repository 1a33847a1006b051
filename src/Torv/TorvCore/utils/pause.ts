import { gameClock } from '#engine';
import { gPromise } from './CommonUtil';

/** Waits so many ms: of the game's clock, which stands still with the game, unless another one is given. */
export const pause = (ms: number, clock: Pick<typeof gameClock, 'once'> = gameClock): Promise<void> =>
  gPromise((done) => clock.once(ms, {}, done));
