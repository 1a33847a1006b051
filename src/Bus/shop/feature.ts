import type { Feature } from '#src/features';
import { VipControl } from './VipControl';

export default { modules: [VipControl] } satisfies Feature;
