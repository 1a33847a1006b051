/*
 * Registers the team module and has its set-up run in two stages, before and after login.
 */
import type { Feature } from '#src/features';
import { TeamModule } from './TeamModule';

export default {
  modules: [TeamModule],
  beforeLogin: { 'team_m.beforeLoginInit': () => m.team_m.beforeLoginInit() },
  afterLogin: { 'team_m.afterLoginInit': () => m.team_m.afterLoginInit() },
} satisfies Feature;
