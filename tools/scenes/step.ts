import type { Job } from '../build/Job';
import { readRows } from '../tables/rowsFile';
import { sets, stages } from './content';
import { setFile } from './setFile';
import { stageFile } from './stageFile';

/** Where the interface shows models. */
const preview = 'character_gene';

/** Builds the scenes that are no maps. */
export default async function buildStages(job: Job): Promise<void> {
  for (const stage of stages) job.writeResource(`d3Res/d3Scenes/${stage.scene}.ls`, await stageFile(stage));
  for (const set of sets) job.writeResource(`d3Res/d3Scenes/${set.scene}.ls`, await setFile(set));
  const flights = stages.find(({ scene }) => scene === preview)?.flights ?? {};
  for (const [id, { camera }] of Object.entries(readRows(job, 'cfg_geneinjection'))) {
    if (camera && !flights[String(camera)])
      job.missing('flight of the preview camera', String(camera), `cfg_geneinjection ${id}`);
  }
}
