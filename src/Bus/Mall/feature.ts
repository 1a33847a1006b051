/*
 * Registers MalModule and sets up its shop listener before login.
 */
import type { Feature } from '#src/features';
import { MalModule } from './MalModule';

export default {
  modules: [MalModule],
  beforeLogin: { 'Mall_m.ListenGetCanOpenShop': () => m.Mall_m.ListenGetCanOpenShop() },
} satisfies Feature;
