import { enterAs } from './enterAs';

// Belongs to "/?as=rich&seat=2&view=BagUIView", an address for people who develop the game.
async function start() {
  const query = new URLSearchParams(location.search);
  await enterAs({ as: query.get('as') ?? '', seat: Number(query.get('seat') ?? 1) });
  // these need the main part, which must not hold up the login
  const tools = {
    ...(await import('./openView')),
    ...(await import('./renewViews')),
    ...(await import('./standStill')),
  };
  const view = query.get('view');
  if (view) await tools.openView(view);
  return tools;
}

Object.assign(globalThis, { play: start() });

declare global {
  /** For the console, and for whoever looks at the page from outside. */
  const play: ReturnType<typeof start>;
}
