/** Button of the main screen for gifts that follow a success of one kind, 1 to 6. */
export const limitedGiftButton = (kind: number): number => 318 + kind;
