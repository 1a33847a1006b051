/**
 * A console for phones, which have none; three fingers on the screen show and hide it. Its tools for requests and
 * storage stay away: they would show login secrets.
 */
export async function loadInPageConsole(): Promise<void> {
  const { WebSocket, fetch } = globalThis;
  const { open, send, setRequestHeader } = XMLHttpRequest.prototype;
  const { default: eruda } = await import('eruda');
  // it has put itself in between, and would keep whatever goes over the line
  Object.assign(globalThis, { WebSocket, fetch });
  Object.assign(XMLHttpRequest.prototype, { open, send, setRequestHeader });
  const place = document.createElement('div');
  const container = document.createElement('div');
  place.hidden = true;
  place.append(container);
  document.body.append(place);
  eruda.init({ container, useShadowDom: true, tool: ['console', 'elements', 'info'] });
  // lines hold on to whatever was logged with them
  eruda.get('console').config.set('maxLogNum', '250');
  addEventListener('touchstart', ({ touches }) => {
    if (touches.length !== 3) return;
    place.hidden = !place.hidden;
    if (!place.hidden) eruda.show();
  });
}
