import type { Feature } from '#src/features';
import { TacTicsControl } from './TacTicsControl';

export default { modules: [TacTicsControl] } satisfies Feature;
