import { gameClock } from '#engine';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';

/** Waits so many ms of the game's clock. */
export const pause = (ms: number): Promise<void> => gPromise((done) => gameClock.once(ms, {}, done));
