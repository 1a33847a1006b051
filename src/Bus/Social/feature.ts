import type { Feature } from '#src/features';
import { SocialModule } from './SocialModule';

export default { modules: [SocialModule] } satisfies Feature;
