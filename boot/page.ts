// What the page itself shows before, and instead of, the client's own screens.

export function hideLoading(): void {
  document.getElementById('loading')?.toggleAttribute('hidden', true);
}

/** Says that the client cannot go on, with a button that reloads the page. */
export function showFailure(text?: string): void {
  hideLoading();
  const place = document.getElementById('failure-text');
  if (place && text) place.textContent = text;
  document.getElementById('failure')?.toggleAttribute('hidden', false);
}
