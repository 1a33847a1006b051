import type { Model, ModelKind } from '../../content/models/kit/Model';

interface Demand {
  /** A star marks those that loop. */
  readonly clips: string;
  /** Points or bones. */
  readonly points: string;
}

const points = 'head top mid front gun arrow origin effecthit';
const fights: Demand = { clips: 'idle* freeidle* walk* run* attack skill hardHit dead', points };

/** What code and tables count on, by kind of model. */
const demands: Readonly<Record<ModelKind, Demand>> = {
  hero: {
    clips:
      'idle* freeidle* walk* run* rideidle* riderun* attack skill skill1 hardHit jump down sprint dead attack2',
    points,
  },
  monster: fights,
  boss: fights,
  npc: { clips: 'idle* freeidle* run*', points: 'head mid' },
  mount: { clips: 'idle* run*', points: 'Point_Ass' },
  companion: { clips: 'idle* run*', points: 'mid gun' },
  item: { clips: '', points: '' },
};

/** Clips and points that a model lacks, as "clip" or "point" with the name. */
export function lacks({ kind, clips, points, rig }: Model): (readonly [kind: string, name: string])[] {
  const words = (list: string) => list.split(' ').filter(Boolean);
  const places = new Set([...Object.keys(points), ...rig.bones.map(({ name }) => name.replace(' ', '_'))]);
  return [
    ...words(demands[kind].clips)
      .filter((word) => clips[word.replace('*', '')]?.loop !== word.endsWith('*'))
      .map((word) => [word.endsWith('*') ? 'looping clip' : 'clip', word.replace('*', '')] as const),
    ...words(demands[kind].points)
      .filter((name) => !places.has(name))
      .map((name) => ['point', name] as const),
  ];
}
