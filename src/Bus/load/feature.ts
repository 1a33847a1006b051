import type { Feature } from '#src/features';
import { GameLoad } from './GameLoad';

export default { modules: [GameLoad] } satisfies Feature;
