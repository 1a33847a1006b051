import { itemFrame } from './kit/controls';
import { pictures } from './kit/Drawing';
import { icon, signs } from './kit/icons';
import { rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** Frames of genes, by their quality 1 to 5. */
pictures('uiRes/gene', {
  lab_genes_04: itemFrame(1),
  lab_genes_05: itemFrame(2),
  lab_genes_06: itemFrame(3),
  lab_genes_07: itemFrame(4),
  lab_genes_08: itemFrame(5),
});

/** Tabs of the gene pages. */
signs(
  'uiRes/main-view',
  {
    icon_sys_jiyinzu: 'hypodermic-test',
    icon_sys_jiyinzujiesuo: 'test-tubes',
    icon_sys_jiyinzuqianghua: 'dna1',
    icon_sys_jiyinzuronghe: 'molecule',
    icon_sys_jiyinzuqinhe: 'linked-rings',
    icon_sys_jiyinzuchucun: 'test-tube-rack',
  },
  paint('iron'),
);

const arm = (line: string, core: string) =>
  sliced(
    84,
    16,
    '0,14,0,14',
    rect(0, 2, 84, 12, '#05080c', 6) + rect(2, 4, 80, 8, line, 4) + rect(4, 6, 76, 4, core, 2),
  );

/** Holds a slot to the strand. */
pictures('uiRes/gene', { arm: arm(color.steel2, color.edge), arm_lit: arm('#2a93bb', '#bfe8ff') });

/** What opens the next slot of a hero. */
pictures('uiRes/gene', { ampoule: icon('corked-tube', paint('energy'), 220) });

/** What a gene brings its carrier. */
signs('uiRes/gene', {
  devourer: 'sharp-smile',
  hunter: 'direwolf',
  prowler: 'barn-owl',
  shell: 'armadillo',
  regrowth: 'gecko',
  howl: 'wolf-howl',
  mimic: 'chameleon-glyph',
  sleeper: 'polar-bear',
  molt: 'snake-spiral',
  echo: 'bat',
  icon_jyz_01: 'dna2',
});
