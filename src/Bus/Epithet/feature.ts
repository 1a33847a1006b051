import type { Feature } from '#src/features';
import { EpithetMoudle } from './EpithetMoudle';

export default {
  modules: [EpithetMoudle],
  beforeLogin: { 'epithet.receive_NewEpithet': () => m.epithet.receive_NewEpithet() },
} satisfies Feature;
