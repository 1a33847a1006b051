import type { Angles, Point } from '../../kit/solids';
import type { Effect, Part } from './Effect';

/** Several effects as one. */
export const joined = (...effects: readonly Effect[]): Effect => ({
  parts: effects.flatMap(({ parts }) => parts),
});

/** An effect elsewhere, tilted, or of another size. */
export const placed = (
  place: { readonly at?: Point; readonly turn?: Angles; readonly size?: number },
  { parts }: Effect,
): Effect => ({ parts: [{ ...place, parts }] });

/** An effect that begins later. */
export const after = (ms: number, { parts }: Effect): Effect => ({
  parts: parts.map((part) => delayed(part, ms / 1000)),
});

const delayed = (part: Part, seconds: number): Part => ({
  ...part,
  ...(part.emitter && { emitter: { ...part.emitter, delay: (part.emitter.delay ?? 0) + seconds } }),
  ...(part.parts && { parts: part.parts.map((inner) => delayed(inner, seconds)) }),
});
