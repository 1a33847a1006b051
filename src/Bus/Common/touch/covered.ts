import type { Answer } from '#src/Torv/TorvCore/Net/ask';

/** Keeps fingers away until the server has answered, or has not. */
export async function covered<Data>(
  text: string,
  task: () => Promise<Answer<Data>>,
  alpha = 0.1,
): Promise<Answer<Data>> {
  await m.YMain.showChangeWait();
  m.YMain.updateWaitViewContent(text, alpha);
  try {
    return await task();
  } finally {
    m.YMain.hideChangeWait();
  }
}
