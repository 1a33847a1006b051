import { realClock } from '#engine';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';

/** Time in ms after which a way has lost itself: whatever it has come to is better than its picture. */
const patience = 45_000;

const ways = new Latest();

/**
 * Keeps touches away while a way leads into another scene, and from `cover` on hides it behind the loading picture. Both
 * end with the way that began last, however it ends.
 */
export async function hideWay<T>(way: (cover: () => void) => Promise<T>): Promise<T> {
  const isLast = ways.begin();
  const reveal = (): void => {
    if (isLast()) m.uiMgr.closeUI('WayUIView');
  };
  void m.uiMgr.showUI('WayUIView');
  realClock.once(patience, isLast, reveal);
  try {
    return await way(() => isLast() && m.uiMgr.updateUI('WayUIView', true));
  } finally {
    realClock.clear(isLast, reveal);
    reveal();
  }
}
