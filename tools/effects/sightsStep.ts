/*
 * Sets up lookups for table rows, models and effect lengths, then hands them to checkSights and
 * after it to checkNamed. Both checks share the same sources, so rows that one has read are there
 * for the other, and the same findings, so a name that one reports as missing is not reported
 * again by the other.
 */
import type { Job } from '../build/Job';
import type { Report } from '../build/Step';
import { checkNamed } from '../models/checkNamed';
import { models } from '../models/content';
import { readRows } from '../tables/rowsFile';
import { lengthOf } from './checkEffect';
import { allEffects } from './content';
import { checkSights, type Sources } from './sightsInTables';

/** Compares what fights and views are to show, by the tables, with models and effects. */
export default function compareSights(job: Job): void {
  const tables = new Map<string, ReturnType<typeof readRows>>();
  const sources: Sources = {
    rowsOf: (table) => {
      const rows = tables.get(table) ?? readRows(job, table);
      tables.set(table, rows);
      return rows;
    },
    modelOf: (name) => {
      const model = models.get(name);
      if (!model) return undefined;
      // Bones and points go into one set, so a name passes as a node if it is either.
      const nodes = new Set([...model.rig.bones.map((bone) => bone.name), ...Object.keys(model.points)]);
      return { clips: new Set(Object.keys(model.clips)), nodes };
    },
    lengthOf: (name) => {
      // A name without a slash is sought among the d3Effects: "hit" becomes "d3Effects/hit", while
      // "other/hit" stays as it is.
      const effect = allEffects.get(name.includes('/') ? name : `d3Effects/${name}`);
      return effect && lengthOf(effect) * 1000;
    },
  };
  // each name once, with the first who names it
  const listed = new Set<string>();
  const findings: Report = {
    error: (where, what) => job.error(where, what),
    missing: (kind, name, namedBy) => {
      if (!listed.has(name)) job.missing(kind, name, namedBy);
      listed.add(name);
    },
  };
  checkSights(sources, findings);
  checkNamed(sources, findings);
}
