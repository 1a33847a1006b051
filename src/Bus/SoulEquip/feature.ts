import type { Feature } from '#src/features';
import { SoulEquipControl } from './SoulEquipControl';

export default { modules: [SoulEquipControl] } satisfies Feature;
