import { readFileSync } from 'node:fs';
import { ConfigTables } from '#src/Bus/Store/ConfigTables';
import { type Lookups, withLookups } from '#src/Bus/Store/Lookups';
import { LOG_LEVEL, Log } from '#src/Torv/TorvCore/utils/ELog';

/** The client's own data file. */
export const tablesFile = 'build/res/cfgs/jsonData.json';

/** The configuration tables, with the lookups that the client has. */
export function readTables(): Lookups {
  // What client and server share logs through this global; a copy leaves the console as it is.
  if (!('ELog' in globalThis)) {
    Object.assign(globalThis, { ELog: new Log({ ...console }) });
    // what fighters find or miss is of no use there
    ELog.logLv = LOG_LEVEL.ERROR;
  }
  const tables = withLookups(new ConfigTables());
  tables.open(JSON.parse(readFileSync(tablesFile, 'utf8')));
  return tables;
}
