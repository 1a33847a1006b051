import type { Log } from './Torv/TorvCore/utils/ELog';

declare global {
  /** Every module by its key. The file of a module declares its own line. */
  interface Registry {}

  /** All modules; a key whose module is not loaded reads as undefined. */
  const m: Registry;

  /** The one logger. */
  const ELog: Log;
}
