/** Ground of a button that is one of several to choose from. */
export const choiceSkin = (isChosen: boolean): string => `uiRes/equipbuild/kind${isChosen ? '_on' : ''}.png`;
