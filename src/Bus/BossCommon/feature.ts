import type { Feature } from '#src/features';
import { BossCommonModule } from './BossCommonModule';

export default { modules: [BossCommonModule] } satisfies Feature;
