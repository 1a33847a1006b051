/** The story in which a player creates himself. */
export const creationStory = 25;
