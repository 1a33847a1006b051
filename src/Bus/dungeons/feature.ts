import type { Feature } from '#src/features';
import { DungeonsModule } from './DungeonsModule';

export default {
  modules: [DungeonsModule],
  beforeLogin: { 'dungons.receive_Disconnect': () => m.dungons.receive_Disconnect() },
} satisfies Feature;
