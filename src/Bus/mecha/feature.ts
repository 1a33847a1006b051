import type { Feature } from '#src/features';
import { MechaControl } from './MechaControl';

export default { modules: [MechaControl] } satisfies Feature;
