const classes = ['tanke', 'cike', 'kongzhizhe', 'leiting', 'nvqiangshou'];

/** What the main screen shows first: the outpost behind it, and the player's head with his rank. */
export default {
  scene: [
    'Scenes/Main/OutpostGround.scene',
    'Scenes/MainView.scene',
    'res/atlas/uiRes/advanced.atlas',
    ...classes.map((name) => `uiRes/headicon/head_${name}.png`),
  ],
} satisfies Record<string, string[]>;
