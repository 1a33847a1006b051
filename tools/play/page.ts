import { enterAs, type Seat } from './enterAs';
import { readTrialBoss } from './trialBoss';
import { readTrial, seatOf } from './trialFight';

// Belongs to "/?as=rich&seat=2&view=BagUIView", "/?fight=403105&own=1,5,2@20&enemy=600803,600803",
// "/?boss=710001&own=1,5,2@20&others=4" and "/?as=rich&waves=5", addresses for people who develop the game. With
// "&local" behind a fight the client fights it out itself, without a report.
async function start() {
  const query = new URLSearchParams(location.search);
  const fight = query.has('fight') ? readTrial(query) : undefined;
  const boss = query.has('boss') ? readTrialBoss(query) : undefined;
  const trial = fight ?? boss;
  const seat: Seat = { as: query.get('as') ?? '', seat: Number(query.get('seat') ?? 1) };
  await enterAs(trial ? seatOf(trial) : seat);
  // these need the main part, which must not hold up the login
  const tools = {
    ...(await import('./openBoss')),
    ...(await import('./openFight')),
    ...(await import('./openView')),
    ...(await import('./openWaves')),
    ...(await import('./renewViews')),
    ...(await import('./standStill')),
  };
  const view = query.get('view');
  if (view) await tools.openView(view);
  if (fight) await tools.openFight(fight, query.has('local'));
  const rehearsal = boss
    ? new tools.BossRehearsal(boss)
    : query.has('waves') && new tools.WaveRehearsal(Number(query.get('waves')));
  if (rehearsal) await rehearsal.start();
  return { ...tools, rehearsal };
}

Object.assign(globalThis, { play: start() });

declare global {
  /** For the console, and for whoever looks at the page from outside. */
  const play: ReturnType<typeof start>;
}
