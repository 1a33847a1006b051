import type { Feature } from '#src/features';
import { BloodLineModule } from './BloodLineModule';

export default { modules: [BloodLineModule] } satisfies Feature;
