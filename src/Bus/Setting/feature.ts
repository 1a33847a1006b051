import type { Feature } from '#src/features';
import { SettingModule } from './SettingModule_torv';

export default { modules: [SettingModule] } satisfies Feature;
