/*
 * Offers the suit module to the app's list of features.
 */
import type { Feature } from '#src/features';
import { EquipBuildModule } from './EquipBuildModule_torv';

export default { modules: [EquipBuildModule] } satisfies Feature;
