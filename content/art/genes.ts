import { itemFrame } from './kit/controls';
import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { paint } from './palette';

/** Frames of genes, by their quality 1 to 5. */
pictures('uiRes/gene', {
  lab_genes_04: itemFrame(1),
  lab_genes_05: itemFrame(2),
  lab_genes_06: itemFrame(3),
  lab_genes_07: itemFrame(4),
  lab_genes_08: itemFrame(5),
});

/** Tabs of the gene pages. */
pictures(
  'uiRes/main-view',
  each(
    {
      icon_sys_jiyinzu: 'hypodermic-test',
      icon_sys_jiyinzujiesuo: 'test-tubes',
      icon_sys_jiyinzuqianghua: 'dna1',
      icon_sys_jiyinzuronghe: 'atom-core',
      icon_sys_jiyinzuqinhe: 'linked-rings',
      icon_sys_jiyinzuchucun: 'test-tube-rack',
    },
    (glyph) => icon(glyph, paint('iron')),
  ),
);
