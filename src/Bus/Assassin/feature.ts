/*
 * Registers the drone module and has it set up after login.
 */
import type { Feature } from '#src/features';
import { AssassinModule } from './AssassinModule_torv';

export default {
  modules: [AssassinModule],
  afterLogin: { 'assassin_m.initModule': () => m.assassin_m.initModule() },
} satisfies Feature;
