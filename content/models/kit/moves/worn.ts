import type { Clip, Pose } from './Clip';
import { round } from './keys';

/** Blades that open and close like those of a bird at rest; on the move they lie back. */
export const unfolding = (): Record<string, Clip> => {
  const low: Pose = { wing_L: [0, -8, 0], wing_R: [0, -8, 0], tip_L: [0, -10, -6], tip_R: [0, -10, -6] };
  const high: Pose = { wing_L: [0, 4, 7], wing_R: [0, 4, 7], tip_L: [0, 0, 8], tip_R: [0, 0, 8] };
  const back: Pose = { wing_L: [0, 24, -4], wing_R: [0, 24, -4], tip_L: [0, 16, -12], tip_R: [0, 16, -12] };
  const beat: Pose = { wing_L: [0, 20, 3], wing_R: [0, 20, 3], tip_L: [0, 12, -6], tip_R: [0, 12, -6] };
  return { idle: round({ 0: low, 1.2: high, 2.4: low }), run: round({ 0: back, 0.35: beat, 0.7: back }) };
};

/** Arms that weigh what they hold, and let it swing on the move. */
export const lifting = (): Record<string, Clip> => {
  const open: Pose = { wing_L: [0, 0, 3], wing_R: [0, 0, 3], tip_L: [-4, 0, 4], tip_R: [-4, 0, 4] };
  const shut: Pose = {
    wing_L: [0, 0, -3],
    wing_R: [0, 0, -2],
    tip_L: [6, 0, -3],
    tip_R: [2, 0, -4],
    claw_L: [0, 50, 0],
    claw_R: [0, 20, 0],
  };
  const swung = (side: number): Pose => ({
    wing_L: [-8, 0, 4],
    wing_R: [-8, 0, 4],
    tip_L: [24 + side * 12, 0, 6],
    tip_R: [24 - side * 12, 0, 6],
  });
  return {
    idle: round({ 0: open, 1.5: shut, 2: shut, 3.4: open }),
    run: round({ 0: swung(1), 0.35: swung(-1), 0.7: swung(1) }),
  };
};

/** Two halves that drift apart and find each other again. */
export const drifting = (): Record<string, Clip> => {
  const near: Pose = { wing_L: [0, 0, -2], wing_R: [0, 0, -2] };
  const far: Pose = {
    wing_L: [0, -6, 4],
    wing_R: [0, -6, 4],
    'wing_L.at': [0.05, 0.03, 0],
    'wing_R.at': [0.05, 0, 0],
  };
  const laid = (lift: number): Pose => ({
    root: [14, 0, 0],
    wing_L: [0, 16, lift],
    wing_R: [0, 16, lift],
    'wing_L.at': [0.03, 0, 0],
    'wing_R.at': [0.03, 0, 0],
  });
  return {
    idle: round({ 0: near, 1.8: far, 3.6: near }),
    run: round({ 0: laid(0), 0.35: laid(5), 0.7: laid(0) }),
  };
};
