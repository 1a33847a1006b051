import type { BrowserCommand } from 'vitest/node';

/** Types characters, or presses one key by the browser's name for it. */
export const keys: BrowserCommand<[action: 'type' | 'press', text: string]> = async (
  { page },
  action,
  text,
) => {
  await page.keyboard[action](text);
};

/** Plays an input method: what it shows while the player composes, step by step, and the text that is chosen; null leaves it at work. */
export const compose: BrowserCommand<[shown: readonly string[], chosen: string | null]> = async (
  context,
  shown,
  chosen,
) => {
  const session = await context.context.newCDPSession(context.page);
  for (const text of shown) {
    const { length } = text;
    await session.send('Input.imeSetComposition', { text, selectionStart: length, selectionEnd: length });
  }
  if (chosen !== null) await session.send('Input.insertText', { text: chosen });
  await session.detach();
};

declare module 'vitest/browser' {
  interface BrowserCommands {
    keys(action: 'type' | 'press', text: string): Promise<void>;
    compose(shown: readonly string[], chosen: string | null): Promise<void>;
  }
}
