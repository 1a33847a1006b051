import type { Feature } from '#src/features';
import { HangoutsModule } from './HangoutsModule';

export default { modules: [HangoutsModule] } satisfies Feature;
