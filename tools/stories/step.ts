import { cameraTracks, objectTracks } from '../../content/stories/kit/tracks';
import type { Job } from '../build/Job';
import { readRows } from '../tables/rowsFile';
import { checkStory, checkTalk } from './checkStory';
import { stories } from './content';

const folder = 'gameConfigs/story/';
/** Columns with lines that are said one after the other. */
const talks = [
  ['cfg_no_npc_talk', 'talk'],
  ['cfg_mission', 'mis_dialog'],
] as const;

/** Writes the stories and the ways of their cameras and actors, and compares them with the tables. */
export default function writeStories(job: Job): void {
  const write = (name: string, content: object) =>
    job.writeResource(`${folder}${name}.json`, JSON.stringify(content));
  const monsters = readRows(job, 'cfg_monster');
  for (const [name, story] of stories) {
    write(name, story);
    const isActor = (id: number) => String(id) in monsters;
    for (const fault of checkStory(story, { isActor, cameraTracks, objectTracks })) {
      job.error(`content/stories/${name}.ts`, fault);
    }
  }
  write('CameraTrackData', cameraTracks);
  write('ObjTrackData', objectTracks);
  for (const [id, { config_name }] of Object.entries(readRows(job, 'cfg_story'))) {
    if (!stories.has(String(config_name))) job.missing('story', String(config_name), `cfg_story ${id}`);
  }
  for (const [table, column] of talks) {
    for (const [id, { [column]: talk = '' }] of Object.entries(readRows(job, table))) {
      for (const fault of checkTalk(String(talk))) job.error(`${table} ${id}`, fault);
    }
  }
}
