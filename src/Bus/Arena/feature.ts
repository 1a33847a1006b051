import type { Feature } from '#src/features';
import { ArenaModule } from './ArenaModule_torv';

export default { modules: [ArenaModule] } satisfies Feature;
