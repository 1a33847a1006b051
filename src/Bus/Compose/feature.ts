/*
 * Hands ComposeModule to the program as this feature's only module.
 */
import type { Feature } from '#src/features';
import { ComposeModule } from './ComposeModule_torv';

export default { modules: [ComposeModule] } satisfies Feature;
