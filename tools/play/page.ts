import { enterAs, type Seat } from './enterAs';
import { readTrial, seatOf } from './trialFight';

// Belongs to "/?as=rich&seat=2&view=BagUIView" and "/?fight=403105&own=1,5,2@20&enemy=600803,600803", addresses for
// people who develop the game. With "&local" behind it the client fights it out itself, without a report.
async function start() {
  const query = new URLSearchParams(location.search);
  const fight = query.has('fight') ? readTrial(query) : undefined;
  const seat: Seat = { as: query.get('as') ?? '', seat: Number(query.get('seat') ?? 1) };
  await enterAs(fight ? seatOf(fight) : seat);
  // these need the main part, which must not hold up the login
  const tools = {
    ...(await import('./openFight')),
    ...(await import('./openView')),
    ...(await import('./renewViews')),
    ...(await import('./standStill')),
  };
  const view = query.get('view');
  if (view) await tools.openView(view);
  if (fight) await tools.openFight(fight, query.has('local'));
  return tools;
}

Object.assign(globalThis, { play: start() });

declare global {
  /** For the console, and for whoever looks at the page from outside. */
  const play: ReturnType<typeof start>;
}
