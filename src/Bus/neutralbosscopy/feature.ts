/*
 * Registers the neutral boss module and starts its rebirth listener after login.
 */
import type { Feature } from '#src/features';
import { NeutralModule } from './NeutralModule_torv';

export default {
  modules: [NeutralModule],
  afterLogin: { 'neutral_m.receiveBossRebirth': () => m.neutral_m.receiveBossRebirth() },
} satisfies Feature;
