/**
 * A console for phones, which have none; three fingers on the screen show and hide it. Its tools for requests and
 * storage stay away: they would show login secrets.
 */
export async function loadInPageConsole(): Promise<void> {
  const { default: eruda } = await import('eruda');
  const place = document.createElement('div');
  const container = document.createElement('div');
  place.hidden = true;
  place.append(container);
  document.body.append(place);
  eruda.init({ container, useShadowDom: true, tool: ['console', 'elements', 'info'] });
  addEventListener('touchstart', ({ touches }) => {
    if (touches.length !== 3) return;
    place.hidden = !place.hidden;
    if (!place.hidden) eruda.show();
  });
}
