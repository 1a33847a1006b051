import type { Node } from '#engine';
import bench from './ComposeView';

/** The recipes, before one is chosen. */
export default (): Promise<Node> => bench(false);
