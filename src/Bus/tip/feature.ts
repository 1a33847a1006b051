import type { Feature } from '#src/features';
import { TipModule } from './TipModule';

export default { modules: [TipModule] } satisfies Feature;
