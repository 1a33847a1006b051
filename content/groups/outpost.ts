/** What the main screen shows first: the outpost behind it, and the player's head with his rank. */
export default {
  scene: [
    'Scenes/Main/OutpostGround.scene',
    'Scenes/MainView.scene',
    'res/atlas/uiRes/headicon.atlas',
    'res/atlas/uiRes/advanced.atlas',
  ],
} satisfies Record<string, string[]>;
