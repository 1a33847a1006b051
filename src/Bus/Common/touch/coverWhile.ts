import { realClock } from '#engine';

/** Time in ms after which the player should see that he waits for an answer. */
const patience = 600;

/**
 * Keeps touches away until the server has answered, or has not: once that takes long, or at once with a `text` that says
 * what the player waits for. `alpha` is how dark the page is under the text.
 */
export async function coverWhile<Result>(
  asked: Promise<Result>,
  text?: string,
  alpha = 0.1,
): Promise<Result> {
  let isCovered = false;
  const cover = (): void => {
    isCovered = true;
    const shown = m.YMain.showChangeWait();
    if (text) void shown.then(() => isCovered && m.YMain.updateWaitViewContent(text, alpha));
  };
  if (text) cover();
  else realClock.once(patience, asked, cover);
  try {
    return await asked;
  } finally {
    realClock.clear(asked, cover);
    if (isCovered) m.YMain.hideChangeWait();
    isCovered = false;
  }
}
