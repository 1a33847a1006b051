import type { EmitterSpec } from '#d3';
import type { Effect } from '../../content/effects/kit/Effect';
import { emittersOf } from './effectFile';

const mostEmitters = 6;
const mostParticles = 200;

/** What the client could not draw as it is meant. */
export function faultsOf(effect: Effect): string[] {
  const emitters = emittersOf(effect);
  const faults = emitters.flatMap(faultsOfEmitter);
  if (emitters.length > mostEmitters)
    faults.push(`has ${emitters.length} emitters, more than ${mostEmitters}`);
  return faults;
}

function faultsOfEmitter({
  tile,
  life,
  rate = 0,
  burst = 0,
  face,
  space,
  size,
  tint,
}: EmitterSpec): string[] {
  const faults: string[] = [];
  const count = burst + rate * life[1];
  if (count > mostParticles)
    faults.push(`${tile}: ${Math.ceil(count)} particles, more than ${mostParticles}`);
  if ((face === 'trail' || space === 'world') && life[1] > 1)
    faults.push(`${tile}: lies behind for over a second`);
  if (size.length > 8 || tint.length > 8) faults.push(`${tile}: has more than 8 sizes or colours`);
  return faults;
}

/** Seconds until nothing is left of an effect; endless when a part of it goes on. */
export function lengthOf(effect: Effect): number {
  const ends = emittersOf(effect).map(({ loop, delay = 0, duration, life }) =>
    loop ? Number.POSITIVE_INFINITY : delay + duration + life[1],
  );
  return Math.max(0, ...ends);
}
