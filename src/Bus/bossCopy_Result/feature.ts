import type { Feature } from '#src/features';
import { WarResultModule } from './WarResultModule';

export default { modules: [WarResultModule] } satisfies Feature;
