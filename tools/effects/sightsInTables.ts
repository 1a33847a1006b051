/*
 * Compares the tables of skills and interface effects with the models and the real lengths of
 * effects, and hands each mismatch to the report. Heroes are first joined with their models and
 * skills. Each skill is then checked against the fighters that own it: clips directly, points
 * through checkNode and durations through checkLength. A body without a known model is skipped by
 * the checks for clips and points, so its gaps are not reported here.
 */
import type { Report } from '../build/Step';
import type { Cells } from '../tables/collectRows';

/** What fighters can play and where effects can be put on them. */
export interface FighterModel {
  readonly clips: ReadonlySet<string>;
  readonly nodes: ReadonlySet<string>;
}

interface Body {
  readonly name: string;
  readonly model: FighterModel | undefined;
}

export interface Sources {
  rowsOf(table: string): Readonly<Record<string, Cells>>;
  /** By the name of the file, without ".lh". */
  modelOf(name: string): FighterModel | undefined;
  /** ms until nothing is left of it. */
  lengthOf(effect: string): number | undefined;
}

interface Sight {
  readonly url: string;
  readonly dur?: number;
  readonly originType: number;
  readonly bindNodeName: string;
  readonly hitUrl?: string;
  readonly hitDur?: number;
  readonly tBindNodeName?: string;
}

/** How long the two effects of a fighter who flashes elsewhere stay. */
const flashTime = 2000;

/** Finds clips and points that the tables name and a model lacks, and effects that are cut off before their end. */
export function checkSights({ rowsOf, modelOf, lengthOf }: Sources, { missing, error }: Report): void {
  const skills = rowsOf('cfg_skillV2');
  const models = rowsOf('cfg_mode');
  const bodyOf = (id: unknown): Body => {
    // The name without its ending is both the key for modelOf and what messages show: guard.lh
    // becomes guard.
    const name = String(models[String(id)]?.url).replace('.lh', '');
    return { name, model: modelOf(name) };
  };
  const fighters = Object.values(rowsOf('cfg_hero')).map(({ model_id, skill_initi, skill_passive }) => ({
    ...bodyOf(model_id),
    skills: [skill_initi, skill_passive].flat(),
  }));

  for (const [id, { skillEf, flash_effect }] of Object.entries(skills)) {
    const where = `cfg_skillV2 ${id}`;
    // Keys of an object are text while the lists hold numbers, and includes does not convert,
    // hence Number.
    const casters = fighters.filter((fighter) => fighter.skills.includes(Number(id)));
    if (typeof skillEf === 'string') {
      for (const { animName, effectTimeLine, flier } of JSON.parse(skillEf)) {
        // With a flier, its body has to have the clip and stands in for the casters in the checks
        // of the sights.
        const shown = flier ? [bodyOf(flier)] : casters;
        for (const { name, model } of shown) {
          if (model && !model.clips.has(animName)) missing('clip', `${animName} of ${name}`, where);
        }
        for (const sight of effectTimeLine) checkSight(sight, shown, where);
      }
    }
    if (Array.isArray(flash_effect)) {
      const [before, after, node] = flash_effect;
      checkNode(node, casters, where);
      // The tables give no time for these two effects, so both are measured against the fixed one.
      for (const effect of [before, after]) checkLength(effect, flashTime, where);
    }
  }
  for (const [id, { type, loop, interval, src }] of Object.entries(rowsOf('cfg_uecontrol'))) {
    // A looped effect is left out, as its interval is not held against its length.
    if (type === 3 && !loop) checkLength(`ue/${src}`, Number(interval), `cfg_uecontrol ${id}`);
  }

  function checkSight(sight: Sight, casters: readonly Body[], where: string): void {
    const { url, dur, originType, bindNodeName, hitUrl, hitDur, tBindNodeName } = sight;
    // With originType 1 the point must exist on those who act. Otherwise all heroes must have it,
    // and the same goes for the point named by tBindNodeName.
    checkNode(bindNodeName, originType === 1 ? casters : fighters, where);
    // Without a duration there is no limit to hold the length against, so only the points are
    // checked.
    if (dur !== undefined) checkLength(url, dur, where);
    if (tBindNodeName) checkNode(tBindNodeName, fighters, where);
    if (hitUrl && hitDur !== undefined) checkLength(hitUrl, hitDur, where);
  }

  function checkNode(node: string, bearers: readonly Body[], where: string): void {
    for (const { name, model } of bearers) {
      if (model && !model.nodes.has(node)) missing('point', `${node} of ${name}`, where);
    }
  }

  function checkLength(effect: string, time: number, where: string): void {
    // An effect of unknown length counts as 0 ms and is not reported here.
    const length = lengthOf(effect) ?? 0;
    // One millisecond is allowed for rounding: with 300 ms given, a length of 301 passes and 302
    // is reported.
    if (length > time + 1) error(where, `${effect} takes ${Math.round(length)} ms and has ${time}`);
  }
}
