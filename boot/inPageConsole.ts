/** A console for phones, which have none; three fingers on the screen show and hide it. */
export async function loadInPageConsole(): Promise<void> {
  const { default: eruda } = await import('eruda');
  const container = document.createElement('div');
  container.hidden = true;
  document.body.append(container);
  eruda.init({ container, useShadowDom: true });
  addEventListener('touchstart', ({ touches }) => {
    if (touches.length !== 3) return;
    container.hidden = !container.hidden;
    if (!container.hidden) eruda.show();
  });
}
