/** Players to begin with: an account without a hero, one who has just come, an hour old, rich, and fully grown. */
export const playerNames = ['nobody', 'new', 'hour', 'rich', 'end'] as const;
export type PlayerName = (typeof playerNames)[number];
