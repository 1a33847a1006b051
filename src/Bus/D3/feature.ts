import type { Feature } from '#src/features';
import { YD3Mgr } from './YD3Mgr';

export default { modules: [YD3Mgr] } satisfies Feature;
