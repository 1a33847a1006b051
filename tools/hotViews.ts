import type { Plugin } from 'vite';

/** Appended to views: a page that plays a seat shows them anew, any other one reloads. */
const accept = `
import.meta.hot?.accept((file) => {
  if ('play' in globalThis) play.then(({ renewViews }) => renewViews(Object.values(file)));
  else location.reload();
});`;

/** Changed views and layouts come to the screen without a reload. */
export function hotViews(): Plugin {
  return {
    name: 'hot-views',
    transform: (code, id) =>
      id.includes('/src/') && /\bstatic _name\b/.test(code) && code.includes('#layouts/')
        ? { code: code + accept, map: null }
        : null,
    configureServer({ watcher, ws }) {
      watcher.on('change', (file) => {
        const [, layout] = /[\\/]build[\\/]res[\\/](.+\.(?:scene|prefab))$/.exec(file) ?? [];
        if (layout) ws.send('layout', layout.replaceAll('\\', '/'));
      });
    },
  };
}
