import type { Feature } from '#src/features';
import { CommonTipsModule } from './CommonTipsModule';

export default { modules: [CommonTipsModule] } satisfies Feature;
