/*
 * Registers MainCityModule and has it check for a newer scene after login.
 */
import type { Feature } from '#src/features';
import { MainCityModule } from './MainCityModule_torv';

export default {
  modules: [MainCityModule],
  afterLogin: { 'maincity_m.enableNewerScene': () => m.maincity_m.checkNewerScene() },
} satisfies Feature;
