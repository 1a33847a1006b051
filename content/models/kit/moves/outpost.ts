import { resident } from './resident';

/** Weight on one leg, a spyglass at the hip; looks through it. */
export const scouting = resident(
  {
    'hips.at': [0.04, -0.03, 0],
    hips: [0, 16, -4],
    chest: [6, 0, 3],
    skull: [-2, -14, 0],
    'hand_L.at': [0.26, -0.76, 0.1],
    'hand_R.at': [0.1, -0.56, 0.5],
    'hand_R.turn': [-18, -30, 0],
  },
  { chest: [-4, -8, 0], skull: [0, 14, 0], 'hand_R.at': [-0.16, 0.74, 0.22], 'hand_R.turn': [14, 10, 0] },
);

/** Writes on what the left hand holds; holds it out to be signed. */
export const writing = resident(
  {
    chest: [4, 0, 0],
    skull: [16, 8, 0],
    'hand_L.at': [-0.1, -0.5, 0.62],
    'hand_L.turn': [-16, -12, 0],
    'hand_R.at': [-0.02, -0.4, 0.6],
    'hand_R.turn': [20, -30, 0],
  },
  {
    skull: [-16, -8, 0],
    'hand_L.at': [0.14, 0.16, 0.3],
    'hand_L.turn': [8, 10, 0],
    'hand_R.at': [0.26, -0.2, -0.2],
  },
);

/** A notebook in the left hand, the right one at the ear. */
export const listening = resident(
  {
    chest: [4, 0, 0],
    skull: [6, 10, 8],
    'hand_L.at': [0, -0.56, 0.56],
    'hand_L.turn': [-14, -10, 0],
    'hand_R.at': [0.12, 0.34, 0.14],
  },
  { skull: [-10, -6, -8], 'hand_L.at': [0, 0.1, 0.1], 'hand_R.at': [0.2, 0.3, 0.3] },
);

/** Holds up what has to go into an arm; cheerful about it. */
export const offering = resident(
  {
    chest: [2, 6, 0],
    skull: [2, -6, -6],
    'hand_L.at': [0.28, -0.7, 0.14],
    'hand_R.at': [0.16, -0.28, 0.56],
    'hand_R.turn': [-62, 0, 10],
  },
  { chest: [6, -6, 0], skull: [0, 8, 12], 'hand_R.at': [-0.06, 0.16, 0.26], 'hand_R.turn': [40, 0, 0] },
);

/** Legs apart, the left fist on the hip; shouts and points. */
export const drilling = resident(
  {
    'foot_L.at': [0.14, 0, 0.06],
    'foot_R.at': [0.2, 0, 0],
    chest: [-6, 0, 0],
    skull: [2, 0, 0],
    'hand_L.at': [0.52, -0.56, 0.06],
    'hand_R.at': [0.24, -0.5, 0.5],
    'hand_R.turn': [-6, 6, 8],
  },
  { chest: [10, -10, 0], skull: [-12, 8, 0], 'hand_R.at': [-0.06, 0.44, 0.34], 'hand_R.turn': [50, -4, 0] },
);
