/** Characters that names have at most. */
export const longestName = { player: 5, hero: 3, guild: 7 } as const;
export const shortestGuildName = 2;
/** Characters of a guild's bulletin at most. */
export const longestBulletin = 60;
