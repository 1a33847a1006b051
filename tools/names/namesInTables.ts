import { tables } from '#src/Its/tables';
import type { Job } from '../build/Job';
import type { Cells } from '../tables/collectRows';
import { readRows } from '../tables/rowsFile';

const path = /\b(?:uiRes|hero_pics)\/[^'"<>]+?\.(?:png|jpg)/g;
/** Effects are known by how their names begin. */
const effect = /\bfx_\w+/g;

/** Columns that hold a file's name alone, and where the file lies; "" when the row means something else. */
const columns: Readonly<Record<string, (file: string, row: Cells) => string>> = {
  'cfg_geneinjection.background_ef': (name) => `d3Res/d3Effects/${name}.lh`,
  'cfg_geneinjection.prefab': (name) => `d3Res/d3Models/${name}.lh`,
  'cfg_hero.occupation_icon': (file) => `uiRes/common1/${file}`,
  'cfg_instanceBossTrials.icon': (file) => `uiRes/teamTrial/${file}.png`,
  'cfg_mode.bodyTextureUrl': (file) => `hero_pics/${file}`,
  'cfg_mode.body_icon': (file) => `uiRes/login/${file}`,
  'cfg_mode.headicon': (file) => `uiRes/headicon/${file}`,
  'cfg_mode.url': (file) => `d3Res/d3Models/${file}`,
  'cfg_monster.headicon': (file) => `uiRes/headicon/${file}`,
  'cfg_sound.music_name': (name) => `res/audio/Pc/${name}.mp3`,
  'cfg_uecontrol.src': (file, { type, ue_path }) =>
    type === 1 ? `uiRes/${ue_path}/${file}.png` : `d3Res/ue/${file}.lh`,
  'cfg_uecontrol.ue_path': (name, { type }) => (type === 2 ? `AnimRes/uiAnimRes/ue/${name}.atlas` : ''),
  'cfg_worldmap.chapter_src': (file) => `uiRes/imgs/map/${file}`,
  'cfg_worldmap.worldmap_src': (file) => `uiRes/battle/${file}`,
};

/** Files that the configuration tables name, with the first cell that names them. */
export function namesInTables(job: Job): ReadonlyMap<string, string> {
  const names = new Map<string, string>();
  for (const table of Object.keys(tables)) {
    for (const [id, cells] of Object.entries(readRows(job, table))) {
      for (const [field, value] of Object.entries(cells)) {
        const fileAt = columns[`${table}.${field}`];
        for (const name of namesIn(value, fileAt && ((file) => fileAt(file, cells)))) {
          if (name && !names.has(name)) names.set(name, `${table} ${id} ${field}`);
        }
      }
    }
  }
  return names;
}

function namesIn(value: unknown, fileAt?: (file: string) => string): string[] {
  if (Array.isArray(value)) return value.flatMap((part) => namesIn(part, fileAt));
  if (typeof value !== 'string' || value === '') return [];
  if (fileAt) return [fileAt(value)];
  const effects = value.match(effect) ?? [];
  return [...(value.match(path) ?? []), ...effects.map((name) => `d3Res/d3Effects/${name}.lh`)];
}
