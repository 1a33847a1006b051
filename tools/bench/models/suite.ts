import type { Bench } from '../Bench';

/** Animated models, against the same meshes drawn with three.js alone. */
export default async function measureModels(bench: Bench): Promise<void> {
  const engine = await bench.open('models/engine.html');
  const three = await bench.open('models/three.html');
  await bench.compare({
    name: '30 animated heroes with their name plates',
    ours: [engine, 'crowd'],
    baseline: [three, 'crowd'],
    limit: 1.5,
  });
}
