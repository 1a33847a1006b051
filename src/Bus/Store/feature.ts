import type { Feature } from '#src/features';
import { Store } from './Store';

export default { modules: [Store] } satisfies Feature;
