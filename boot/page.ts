// What the page itself shows before, and instead of, the client's own screens.

export function hideLoading(): void {
  document.getElementById('loading')?.toggleAttribute('hidden', true);
}

/** The client has started: from now on a lost script counts as the first again. */
export function forgetRestarts(): void {
  try {
    sessionStorage.removeItem('restarts');
  } catch {
    // nothing was kept
  }
}

/** Whether the browser knows all that the scripts are written in. */
export const isNewEnough = (): boolean =>
  'toSorted' in Array.prototype && 'DecompressionStream' in globalThis;

/** Whether the browser can draw the game at all. */
export function has3D(): boolean {
  const context = document.createElement('canvas').getContext('webgl2');
  // there are only a few at a time
  context?.getExtension('WEBGL_lose_context')?.loseContext();
  return context !== null;
}

/** Says that the client cannot go on, with a button that reloads the page. */
export function showFailure(text?: string): void {
  hideLoading();
  const place = document.getElementById('failure-text');
  if (place && text) place.textContent = text;
  document.getElementById('failure')?.toggleAttribute('hidden', false);
}
