import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, renameSync, rmSync, statfsSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { type Database, open } from 'lmdb';
import type { RecordId } from './Records';

const fileOf = (folder: string): string => join(folder, 'data.mdb');

/**
 * The copies of a database that starts leave behind: the last one, and the one before. A start that fails changes
 * neither, however often it is tried.
 */
export class Copies {
  private readonly copy: string;
  private readonly earlier: string;
  /** The copy of this start, until it has succeeded; none of a new world. */
  private fresh: string | undefined;

  /** Copies a database before it is opened; refuses one that is gone or can't be read. */
  constructor(database: string, folder: string) {
    this.copy = join(folder, 'copy');
    this.earlier = join(folder, 'earlier');
    const [file, copied] = [fileOf(database), fileOf(this.copy)];
    if (!existsSync(file) && !existsSync(copied)) return;
    this.fresh = mkdtempSync(`${this.copy}-`);
    const copying = ['server/game/copyDatabase.mjs', database, this.fresh];
    const { status, stderr } = spawnSync(process.execPath, copying, { encoding: 'utf8' });
    if (status === 0) return;
    this.drop();
    throw new Error(faultOf(file, copied), { cause: stderr });
  }

  /** The start has succeeded: its copy is the last one now. */
  keep(): void {
    if (!this.fresh) return;
    for (const folder of [this.copy, this.earlier]) mkdirSync(folder, { recursive: true });
    if (existsSync(fileOf(this.copy))) renameSync(fileOf(this.copy), fileOf(this.earlier));
    renameSync(fileOf(this.fresh), fileOf(this.copy));
    this.drop();
  }

  /** Forgets the copy of a start that has failed. */
  drop(): void {
    if (this.fresh) rmSync(this.fresh, { recursive: true });
    this.fresh = undefined;
  }

  /** Records as they were when the server last started; nothing for one that wasn't there, or can't be read. */
  read(kind: string, ids: readonly RecordId[]): unknown[] {
    const last = this.fresh ? this.copy : this.earlier;
    if (!existsSync(fileOf(last))) return [];
    const copy = open({ path: last, readOnly: true, maxDbs: 100 });
    try {
      const records = copy.openDB<unknown, RecordId>({ name: kind, encoding: 'json' });
      // a copy without this kind has none
      return records ? ids.map((id) => readWhole(records, id)) : [];
    } catch {
      return [];
    } finally {
      void copy.close();
    }
  }
}

/** A record as it is saved; nothing when it isn't there, or can't be read. */
export function readWhole<Id extends RecordId>(records: Database<unknown, Id>, id: Id): unknown {
  try {
    return records.get(id);
  } catch {
    return undefined;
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
