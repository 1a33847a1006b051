import { spawnSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, renameSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';

const fileOf = (folder: string): string => join(folder, 'data.mdb');

/** Copies a database before it is opened, in place of the last copy. Refuses one that is gone or can't be read. */
export function keepCopy(database: string, copy: string): void {
  const [file, copied] = [fileOf(database), fileOf(copy)];
  // a new world
  if (!existsSync(file) && !existsSync(copied)) return;
  const next = mkdtempSync(`${copy}-`);
  try {
    const copying = ['server/game/copyDatabase.mjs', database, next];
    const { status, stderr } = spawnSync(process.execPath, copying, { encoding: 'utf8' });
    if (status !== 0) throw new Error(faultOf(file, copied), { cause: stderr });
    mkdirSync(dirname(copied), { recursive: true });
    renameSync(fileOf(next), copied);
  } finally {
    rmSync(next, { recursive: true });
  }
}

function faultOf(file: string, copied: string): string {
  const remedy = existsSync(copied)
    ? `Put the copy of the last start, "${copied}", in its place; without both of them a new world begins.`
    : 'There is no copy of it; without the file a new world begins.';
  return `All players are in "${file}", which is gone or damaged. ${remedy}`;
}
