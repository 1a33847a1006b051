import { realClock } from '#engine';

/** Time in ms after which the player should see that he waits for an answer. */
const patience = 600;

/** Keeps touches away from a page that shows nothing before an answer, when that takes long. */
export async function coverWhile<Result>(asked: Promise<Result>): Promise<Result> {
  let isCovered = false;
  const cover = (): void => {
    isCovered = true;
    void m.YMain.showChangeWait();
  };
  realClock.once(patience, asked, cover);
  try {
    return await asked;
  } finally {
    realClock.clear(asked, cover);
    if (isCovered) m.YMain.hideChangeWait();
  }
}
