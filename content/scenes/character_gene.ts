import { stageScene } from './kit/StageSource';

/** Shows models in the interface. */
export default stageScene({
  scene: 'character_gene',
  camera: { position: [0.1, 1, 7.5], fieldOfView: 35 },
  flights: {
    idle: { 0: {}, 1: {} },
    /** Once around the hero, from its feet up. */
    gene_rise: {
      0: { yaw: -70, off: [0, -0.6, -3.4] },
      0.9: { yaw: -25, off: [0, 0.1, -2.6] },
      1.8: { yaw: 12, pitch: 6, off: [0, 0.2, -1.2] },
      2.6: {},
    },
    /** Close to the face, then back. */
    gene_close: {
      0: {},
      0.5: { yaw: 16, off: [0, 0.55, -4] },
      1.5: { yaw: 8, off: [0, 0.55, -4.3] },
      2.2: {},
    },
  },
});
