import type { Rows, Written } from '#src/Its/tables';
import { slotLevels } from './kit/genes';
import { list } from './kit/list';

const classes = [1, 2, 3, 4, 5];

/** So many genes make a hero glow more strongly; then he is shown off. */
const steps = [1, 4, 7];
/** How the camera looks at him then. */
const flights = ['gene_close', 'gene_rise', 'gene_rise'];

/** What a class shows with so many genes. */
function look(hero: number, filled: number): [id: number, Written<'cfg_geneinjection'>] {
  const strength = steps.filter((step) => filled >= step).length;
  const isStep = steps.includes(filled);
  return [
    10000 * hero + filled,
    {
      hero_id: hero,
      ...(strength > 0 && { special_ef: list(['0', 'origin', `fx_gene_${hero}_${strength}`]) }),
      ...(isStep && {
        wear_unlock: 1,
        unlock_ac: 'skill,idle',
        camera: flights[strength - 1],
        background_ef: 'fx_gene_ground',
        unlock_ef: list(['0', 'origin', 'fx_gene_wake']),
      }),
    },
  ];
}

export default {
  cfg_geneinjection: Object.fromEntries(
    classes.flatMap((hero) => [0, ...slotLevels.map((_, i) => i + 1)].map((filled) => look(hero, filled))),
  ),
} satisfies Rows;
