import type { Feature } from '#src/features';
import { GuildModule } from './GuildModule_torv';

export default {
  modules: [GuildModule],
  beforeLogin: { 'guild_m.reGuildBossFight': () => m.guild_m.reGuildBossFight() },
} satisfies Feature;
