import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { picker } from '../../kit/picks';
import rings from './ComposeForgeJeweleryView';

/** The third ring for the tray that is still empty. */
export default async (): Promise<Node> =>
  stack(
    await rings(),
    await picker('Scenes/ComposeForge/ComposeForgeSelectedView.scene', [
      ['黎明戒指·六型', 'ring_3', 4, 1864, true],
      ['黎明戒指·六型', 'ring_3', 4, 1820],
      ['黎明戒指·六型', 'ring_3', 4, 1766],
      ['黎明戒指·五型', 'ring_2', 4, 1540],
      ['黎明戒指·五型', 'ring_2', 4, 1512],
      ['黎明戒指·四型', 'ring', 4, 1280],
    ]),
  );
