import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { picker } from '../../kit/picks';
import bench from './ComposeView';

/** The third helmet for the bench. */
export default async (): Promise<Node> =>
  stack(
    await bench(),
    await picker('Scenes/Compose/ComposeSelectedView.scene', [
      ['黎明头盔·六型', 'helmet_3', 4, 2140],
      ['黎明头盔·六型', 'helmet_3', 4, 2088],
      ['黎明头盔·五型', 'helmet_2', 4, 1790],
    ]),
  );
