import type { Feature } from '#src/features';
import { EnergyStoneModule } from './EnergyStoneModule_torv';

export default { modules: [EnergyStoneModule] } satisfies Feature;
