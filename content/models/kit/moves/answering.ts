import type { Clip, Pose } from './Clip';
import { once } from './keys';
import { plus } from './poses';

/** What the recruits do when the outpost calls: one answers into a handset, and kicks the door open. */
export function answering({ pose }: Clip, laden = false): Record<string, Clip> {
  const still = pose(0);
  const listening: Pose = {
    ...plus(still, { skull: [4, 8, 6] }),
    ...(!laden && { 'hand_L.at': [-0.1, 0.16, 0.5] }),
  };
  const speaking = plus(listening, { 'hips.at': [0, 0.01, 0.02], chest: [-3, 0, 0], skull: [-5, -8, -4] });
  const lifted = {
    ...plus(still, { 'hips.at': [0, 0.02, -0.05], hips: [-10, 0, 0], chest: [12, 0, 0], skull: [4, 0, 0] }),
    'foot_R.at': [0, 0.62, 0.34],
    'foot_R.turn': [-20, 0, 0],
  } as const;
  const kicked = {
    ...plus(still, { 'hips.at': [0, 0, 0.1], hips: [-20, 0, 0], chest: [8, 0, 0], skull: [10, 0, 0] }),
    'foot_R.at': [0, 0.8, 0.86],
    'foot_R.turn': [-64, 0, 0],
  } as const;
  return {
    answer: once({ 0: still, 0.5: listening, 0.9: speaking, 1.3: speaking }),
    kick: once({ 0: still, 0.28: lifted, 0.4: kicked, 0.52: kicked, 0.95: still }),
  };
}
