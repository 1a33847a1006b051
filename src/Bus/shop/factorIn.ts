import type { IT_viplv } from '#tables';

/** Entries to a kind of instance that a VIP grade uses at once; 0 when it doesn't. */
export const factorIn = (grade: IT_viplv | undefined, copyId: number): number =>
  grade?.vip_challenge?.find(([id]) => id === copyId)?.at(-1) ?? 0;
