import { randomBytes, randomInt } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync } from 'node:fs';
import { replace } from './load.mjs';

/** What the environment sets for a build. Client code reads the same names from `import.meta.env`. */
export interface Settings {
  /** Base address of the account API; when empty, the next one holds. */
  readonly VORLANE_HTTP_URL: string;
  /** Address of the development server; "/" is the server that the page comes from. */
  readonly VORLANE_LOCAL_URL: string;
  /** Id in the application store. */
  readonly VORLANE_APPID: string;
  /** Marks requests that come from the native shell; it opens nothing. */
  readonly VORLANE_BOOT_TOKEN: string;
  /** Checksum key of signed account requests, known to client and server. */
  readonly VORLANE_SIGNING_KEY: string;
  /** Password of the accounts that the client registers by itself. */
  readonly VORLANE_DEFAULT_ACCOUNT_PASSWORD: string;
  /** Version of the client, and when it was built ("2020.06.28_13.38.06"); no time while developing. */
  readonly VORLANE_PUB_VER: string;
  readonly VORLANE_PUB_TIME: string;
}

declare global {
  interface ImportMetaEnv extends Settings {}
}

export function readSettings(): Settings {
  const { env } = process;
  const made = readMade();
  return {
    VORLANE_HTTP_URL: env.VORLANE_HTTP_URL ?? '',
    VORLANE_LOCAL_URL: env.VORLANE_LOCAL_URL ?? '/',
    VORLANE_APPID: env.VORLANE_APPID ?? 'vorlane',
    VORLANE_BOOT_TOKEN: env.VORLANE_BOOT_TOKEN ?? made.bootToken,
    VORLANE_SIGNING_KEY: env.VORLANE_SIGNING_KEY ?? made.signingKey,
    VORLANE_DEFAULT_ACCOUNT_PASSWORD: env.VORLANE_DEFAULT_ACCOUNT_PASSWORD ?? '908070',
    VORLANE_PUB_VER: env.VORLANE_PUB_VER ?? '1.0.0.2',
    VORLANE_PUB_TIME: env.VORLANE_PUB_TIME ?? '',
  };
}

/** The settings in the form that Vite's `define` takes. */
export function defineSettings(settings = readSettings()): Record<string, string> {
  return Object.fromEntries(
    Object.entries(settings).map(([name, value]) => [`import.meta.env.${name}`, JSON.stringify(value)]),
  );
}

/** Where the game is to listen: 0, which takes a free port, unless `VORLANE_GAME_PORT` names one. */
export function readGamePort(): number {
  const given = process.env.VORLANE_GAME_PORT || '0';
  const port = Number(given);
  if (!Number.isInteger(port) || port < 0 || port > 65_535)
    throw new Error(`VORLANE_GAME_PORT has to be a port, from 1 to 65535; it is "${given}".`);
  return port;
}

/** Has the days of this world begin where they did at its first start, unless `TZ` names a zone. */
export function keepZone(first = Intl.DateTimeFormat().resolvedOptions().timeZone): void {
  const made = readMade();
  if (!made.zone) replace(file, JSON.stringify({ ...made, zone: process.env.TZ || first }, null, 2));
  process.env.TZ ||= made.zone ?? first;
}

const file = '.data/settings.json';

/** What this working copy has made at its first start: secrets, and the zone of its world. */
function readMade(): { bootToken: string; signingKey: string; zone?: string } {
  if (existsSync(file)) return JSON.parse(readFileSync(file, 'utf8'));
  const made = {
    bootToken: Array.from({ length: 7 }, () => String.fromCharCode(randomInt(97, 123))).join(''),
    signingKey: randomBytes(30).toString('hex'),
  };
  mkdirSync('.data', { recursive: true });
  replace(file, JSON.stringify(made, null, 2));
  return made;
}
