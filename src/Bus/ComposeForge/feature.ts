/*
 * Hands ComposeForgeModule to the program as this feature's only module.
 */
import type { Feature } from '#src/features';
import { ComposeForgeModule } from './ComposeForgeModule_torv';

export default { modules: [ComposeForgeModule] } satisfies Feature;
