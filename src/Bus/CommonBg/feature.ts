import type { Feature } from '#src/features';
import { CommonTabModule } from './CommonTabModule';

export default { modules: [CommonTabModule] } satisfies Feature;
