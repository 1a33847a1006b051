import type { Job } from '../build/Job';
import { checkPassives } from './checkPassives';
import { checkTexts } from './checkTexts';
import { collectRows } from './collectRows';
import * as content from './content';
import { dataFile } from './dataFile';
import { rowsFile } from './rowsFile';
import { typesFile } from './typesFile';

/** Checks the configuration tables and writes the client's data file with the key map that reads it. */
export default function writeTables(job: Job): void {
  const rows = collectRows(content, job);
  checkTexts(rows.cfg_language ?? {}, content, job);
  checkPassives(rows.cfg_skillV2 ?? {}, job);
  job.write('build/types/tables.ts', typesFile(content.tables));
  job.writeResource('cfgs/jsonData.json', JSON.stringify(dataFile(content.tables, rows)));
  for (const [table, its] of Object.entries(rows)) job.write(rowsFile(table), JSON.stringify(its));
}
