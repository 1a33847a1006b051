import type { Model, ModelKind } from '../../content/models/kit/Model';
import { encode } from '../art/pictureFiles';
import type { Work } from '../build/Work';
import { lacks } from './demands';
import { modelFile } from './file/modelFile';
import { Shape } from './mesh/Shape';
import { bust, card, portrait } from './portrait/portrait';

/** Most triangles by kind of model, and most bones of any. */
const budgets: Readonly<Record<ModelKind, number>> = {
  hero: 2500,
  monster: 2000,
  boss: 5000,
  npc: 2500,
  mount: 2500,
  companion: 1500,
  item: 1500,
};
const mostBones = 40;
/** Who is shown in full length on cards and pages. */
const shown: readonly ModelKind[] = ['hero', 'monster', 'boss', 'npc'];

/** Writes a model, and the pictures of it. */
export async function writeModel(model: Model, part: Work): Promise<void> {
  const { name, kind } = model;
  const shape = new Shape(model);
  const { bytes, triangles, bones } = await modelFile(model, shape);
  if (triangles > budgets[kind]) part.error(name, `has ${triangles} triangles, more than ${budgets[kind]}`);
  if (bones > mostBones) part.error(name, `has ${bones} bones, more than ${mostBones}`);
  for (const [what, lacking] of lacks(model)) part.missing(what, `${lacking} of ${name}`, `every ${kind}`);
  part.writeResource(`d3Res/d3Models/${name}.lh`, bytes);
  if (!shown.includes(kind)) return;
  const picture = `hero_pics/${name}.png`;
  part.writeResource(picture, await encode(portrait(model, shape), picture));
  const head = `uiRes/headicon/head_${name}.png`;
  part.writeResource(head, await encode(bust(model, shape), head));
  if (kind !== 'hero') return;
  const place = `uiRes/login/N_${name.charAt(0).toUpperCase()}${name.slice(1)}_01.png`;
  part.writeResource(place, await encode(card(model, shape), place));
}
