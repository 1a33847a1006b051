/** Asks for a few frames a second, enough where nobody watches. It runs in the page. */
export function drawSeldom(): void {
  const onScreen = requestAnimationFrame;
  globalThis.requestAnimationFrame = (frame) =>
    onScreen(() => setTimeout(() => frame(performance.now()), 150));
}
