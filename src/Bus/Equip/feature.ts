import type { Feature } from '#src/features';
import { EquipModule } from './EquipModule';

export default {
  modules: [EquipModule],
  beforeLogin: { 'equip_m.initModule': () => m.equip_m.initModule() },
} satisfies Feature;
