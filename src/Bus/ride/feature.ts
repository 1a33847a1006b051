import type { Feature } from '#src/features';
import { RideModule } from './RideModule_torv';

export default { modules: [RideModule] } satisfies Feature;
