import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, renameSync, rmSync, statfsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { open } from 'lmdb';
import type { RecordId } from './Records';

const fileOf = (folder: string): string => join(folder, 'data.mdb');

/**
 * Copies a database before it is opened. The last copy becomes the `earlier` one, for single records that are damaged.
 * Refuses a database that is gone or can't be read.
 */
export function keepCopy(database: string, copy: string, earlier: string): void {
  const [file, copied] = [fileOf(database), fileOf(copy)];
  // a new world
  if (!existsSync(file) && !existsSync(copied)) return;
  const next = mkdtempSync(`${copy}-`);
  try {
    const copying = ['server/game/copyDatabase.mjs', database, next];
    const { status, stderr } = spawnSync(process.execPath, copying, { encoding: 'utf8' });
    if (status !== 0) throw new Error(faultOf(file, copied), { cause: stderr });
    for (const folder of [copy, earlier]) mkdirSync(folder, { recursive: true });
    if (existsSync(copied)) renameSync(copied, fileOf(earlier));
    renameSync(fileOf(next), copied);
  } finally {
    rmSync(next, { recursive: true });
  }
}

function faultOf(file: string, copied: string): string {
  if (existsSync(file)) {
    const { bavail, bsize } = statfsSync(file);
    if (bavail * bsize < statSync(file).size)
      return `The disk has no room to copy "${file}", as each start does. Nothing is lost: make some room, then start again.`;
  }
  const remedy = existsSync(copied)
    ? `Put the copy of the last start, "${copied}", in its place; without both of them a new world begins.`
    : 'There is no copy of it; without the file a new world begins.';
  return `All players are in "${file}", which is gone or damaged. ${remedy}`;
}

/** A record as the copy of a database has it; nothing when it isn't there. */
export function readCopied(copy: string, kind: string, id: RecordId): unknown {
  if (!existsSync(fileOf(copy))) return undefined;
  const database = open({ path: copy, readOnly: true, maxDbs: 100 });
  try {
    return database.openDB<unknown, RecordId>({ name: kind, encoding: 'json' })?.get(id);
  } catch {
    return undefined;
  } finally {
    void database.close();
  }
}
