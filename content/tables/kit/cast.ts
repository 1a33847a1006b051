/** Part of what a cast shows. Times are ms after its beginning, places are bones or points of a model. */
interface Sight {
  readonly type: 'mutiins_ef' | 'bullet_ef';
  readonly url: string;
  readonly delay: number;
  readonly dur?: number;
  /** 1 the caster, 2 the targets. */
  readonly originType: 1 | 2;
  readonly bindNodeName: string;
  readonly bornPosXyz: { readonly x: number; readonly y: number; readonly z: number };
  readonly yAngle: number;
  readonly isFollow: boolean;
  /** On every target, not on the first one alone. */
  readonly isMutil?: boolean;
  readonly speed?: number;
  readonly tBindNodeName?: string;
  readonly hitUrl?: string;
  readonly hitDur?: number;
}

const here = { bornPosXyz: { x: 0, y: 0, z: 0 }, yAngle: 0 } as const;

/** An effect on the caster. */
export const onCaster = (url: string, node: string, delay: number, dur: number): Sight => ({
  type: 'mutiins_ef',
  url,
  delay,
  dur,
  originType: 1,
  bindNodeName: node,
  ...here,
  isFollow: false,
});

/** An effect on each of those who are struck. */
export const onTargets = (url: string, delay: number, dur: number, node = 'effecthit'): Sight => ({
  ...onCaster(url, node, delay, dur),
  originType: 2,
  isMutil: true,
});

/** Something that flies to the target; `speed` is in units a second. */
export const shot = (
  url: string,
  node: string,
  delay: number,
  speed: number,
  [hitUrl, hitDur]: readonly [name: string, ms: number],
): Sight => ({
  type: 'bullet_ef',
  url,
  delay,
  originType: 1,
  bindNodeName: node,
  ...here,
  isFollow: true,
  speed,
  tBindNodeName: 'effecthit',
  hitUrl,
  hitDur,
});

/** One way in which a cast looks: the caster's clip, and what shows along it. */
export const cast = (animName: string, ...effectTimeLine: readonly Sight[]) => {
  const names = effectTimeLine.flatMap(({ url, hitUrl }) => (hitUrl ? [url, hitUrl] : [url]));
  return { animName, endToIdle: true, preloadRess: [...new Set(names)].join(), effectTimeLine };
};

/** The same where a drone shows it, a row of `cfg_mode`, while its master goes on. */
export const flown = (flier: number, sights: readonly Sight[]) => ({ ...cast('attack', ...sights), flier });

/** How a skill looks; one cast after the other takes the next way. */
export const looks = (...casts: readonly ReturnType<typeof cast>[]): string => JSON.stringify(casts);
