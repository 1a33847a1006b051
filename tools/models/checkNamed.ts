/*
 * Walks the game's tables and reports clips and points that a row names but that the models it
 * concerns don't have. Each check turns table rows into model names and hands these with the
 * wanted clips or nodes to one of two helpers, which look them up and call `missing` with the
 * table and row id. A name for which `modelOf` gives nothing is passed over.
 */
import { General } from '#src/Const/General';
import type { Report } from '../build/Step';
import type { Sources } from '../effects/sightsInTables';
import type { Cells } from '../tables/collectRows';

/** Settings that name a clip which every hero plays. */
const clipSettings = [General.enteringClip, General.creationClip, General.scanClip];

/** Finds clips and bones that mounts, sounds, settings, states and genes ask of models that lack them. */
export function checkNamed({ rowsOf, modelOf }: Sources, { missing }: Report): void {
  const modes = rowsOf('cfg_mode');
  // The url "x.lh" becomes the name "x"; an id without a row gives the text "undefined" instead of
  // an error.
  const fileOf = (mode: unknown) => String(modes[String(mode)]?.url).replace('.lh', '');
  const classes = Object.entries(rowsOf('cfg_hero'));
  const fighters = classes.map(([, { model_id }]) => fileOf(model_id));
  // Row 999 still counts as a hero, row 1000 only as a fighter.
  const heroes = classes.filter(([id]) => Number(id) < 1000).map(([, { model_id }]) => fileOf(model_id));

  for (const id of clipSettings) {
    const clip = rowsOf('cfg_general')[id]?.remark;
    if (clip) needClips([clip], heroes, `cfg_general ${id}`);
  }
  each('cfg_ride', ({ ride, ride_mode_id }, where) => {
    needClips([ride].flat(), heroes, where);
    needNode('Point Ass', [fileOf(ride_mode_id)], where);
  });
  each('cfg_mode', ({ url, bindeNodeName, bindNodeType, sound }, where) => {
    if (bindeNodeName) needNode(bindeNodeName, bindNodeType ? heroes : fighters, where);
    // Entries are split by ";" and begin with their clip: "run,1;dead,2" asks for run and dead.
    const clips = typeof sound === 'string' ? sound.split(';').map((entry) => entry.split(',')[0]) : [];
    needClips(clips, [String(url).replace('.lh', '')], where);
  });
  each('cfg_stateV2', ({ effect_id }, where) => {
    if (Array.isArray(effect_id)) needNode(effect_id[0], fighters, where);
  });
  each('cfg_geneinjection', ({ hero_id, prefab, unlock_ac, special_ef, unlock_ef }, where) => {
    // Without a list of its own the gene is checked on the model of its hero.
    const shown = Array.isArray(prefab) ? prefab : [fileOf(rowsOf('cfg_hero')[String(hero_id)]?.model_id)];
    if (typeof unlock_ac === 'string') needClips(unlock_ac.split(','), shown, where);
    // Both settings are lists of lists, so one `flat` leaves the inner ones, whose second value is
    // the node.
    for (const [, node] of [special_ef, unlock_ef].flat().filter(Array.isArray)) needNode(node, shown, where);
  });

  function each(table: string, check: (row: Cells, where: string) => void): void {
    for (const [id, row] of Object.entries(rowsOf(table))) check(row, `${table} ${id}`);
  }

  function needClips(clips: readonly unknown[], models: readonly string[], where: string): void {
    for (const clip of clips) {
      for (const name of models) {
        if (modelOf(name)?.clips.has(String(clip)) === false) missing('clip', `${clip} of ${name}`, where);
      }
    }
  }

  function needNode(node: unknown, models: readonly string[], where: string): void {
    for (const name of models) {
      if (modelOf(name)?.nodes.has(String(node)) === false) missing('point', `${node} of ${name}`, where);
    }
  }
}
