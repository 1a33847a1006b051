import type { Way } from './growth';

export interface Advice {
  /** A way to grow, or what everybody has. */
  readonly about: Way | 'gear' | 'level';
  /** Screen that leads there. */
  readonly view: number;
  readonly says: string;
}

/** How a squad gets stronger, what counts least first; the place in the list is the number of the advice. */
export const stronger: readonly Advice[] = [
  { about: 'titles', view: 392007, says: '换个称号，站得直一点' },
  { about: 'reagents', view: 392005, says: '还有试剂没用完，林雾在等' },
  { about: 'tech', view: 391904, says: '兵团的研究，人人有份' },
  { about: 'melting', view: 390501, says: '旧装备别留着，回收了全队变强' },
  { about: 'drones', view: 392501, says: '无人机还能再改一级' },
  { about: 'refit', view: 391603, says: '座驾的零件该换了' },
  { about: 'elite', view: 392002, says: '精英套装还能升阶' },
  { about: 'souls', view: 400901, says: '魂械在等下一盘磁带' },
  { about: 'rank', view: 391301, says: '等级到了，差一次晋升' },
  { about: 'tactics', view: 400401, says: '换个站位，少挨几下' },
  { about: 'mounts', view: 391601, says: '多练练车，全队都稳' },
  { about: 'blood', view: 392004, says: '血脉还没醒透' },
  { about: 'mecha', view: 390403, says: '装甲还能再精炼' },
  { about: 'stones', view: 392011, says: '能量石的孔还空着' },
  { about: 'talents', view: 400601, says: '天赋点没用完' },
  { about: 'suits', view: 392002, says: '套装升阶，凑齐了更强' },
  { about: 'strengthen', view: 392001, says: '合金够了，先强化武器' },
  { about: 'genes', view: 390301, says: '基因等级落下了，白芷有样本' },
  { about: 'gear', view: 390401, says: '包里有更好的装备，穿上' },
  { about: 'level', view: 390601, says: '经验池里还有经验，分下去' },
];
