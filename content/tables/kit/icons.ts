/** Icon of a button on the main screen. */
export const buttonIcon = (name: string) => `uiRes/main-view/${name}.png`;
