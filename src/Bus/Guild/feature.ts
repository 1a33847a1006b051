import type { Feature } from '#src/features';
import { GuildModule } from './GuildModule_torv';

export default { modules: [GuildModule] } satisfies Feature;
