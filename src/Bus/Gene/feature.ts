import type { Feature } from '#src/features';
import { GeneModule } from './GeneModule';

export default {
  modules: [GeneModule],
  beforeLogin: { 'gene_m.doBeforeLogin': () => m.gene_m.doBeforeLogin() },
} satisfies Feature;
