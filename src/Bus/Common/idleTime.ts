import { General } from '#src/Const/General';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';

/** Seconds to wait while the server has not told of the last reward. */
const firstWait = 10;

/** Moment of the last reward, in ms of the server's clock. */
let takenAt: number | undefined;
let isKnown = false;

const wait = (): number => m.st.generalCfg(General.idlePause) ?? 0;

/** Time since the player last took what the idle fight brought in, in seconds. */
export const idleTime = {
  /** Whether the server has told. */
  get isKnown(): boolean {
    return isKnown;
  },

  get hand_time(): number {
    takenAt ??= DateUtil.serverTime - (wait() - firstWait) * 1000;
    return (DateUtil.serverTime - takenAt) / 1000;
  },
  set hand_time(seconds: number) {
    takenAt = DateUtil.serverTime - seconds * 1000;
    isKnown = true;
  },

  /** Until the next reward can be taken. */
  get hand_cd(): number {
    return Math.max(0, Math.ceil(wait() - idleTime.hand_time));
  },
};
