import type { Feature } from '#src/features';
import { ForgeModule } from './ForgeModule';
import { ForgeModule as ForgePages } from './ForgeModule_torv';

export default { modules: [ForgeModule, ForgePages] } satisfies Feature;
