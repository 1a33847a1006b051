import type { Feature } from '#src/features';
import { TipOpenModule } from './TipOpenModule';

export default { modules: [TipOpenModule] } satisfies Feature;
