import { ResConfig } from '#src/Config/ResConfig';

/** What the guild's pages show beside the pictures of their layouts. */
export const guildPictures = [
  ResConfig.engineUIRes.atlas.team,
  'res/atlas/uiRes/guild.atlas',
  'res/atlas/uiRes/guild1.atlas',
];
