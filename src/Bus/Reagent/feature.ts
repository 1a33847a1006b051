import type { Feature } from '#src/features';
import { ReagentModule } from './ReagentModule';

export default { modules: [ReagentModule] } satisfies Feature;
