import type { Feature } from '#src/features';
import { MapModule } from './MapModule';

export default { modules: [MapModule] } satisfies Feature;
