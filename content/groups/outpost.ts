/** What stands behind the main screen. */
export default {
  scene: ['Scenes/Main/OutpostGround.scene', 'Scenes/MainView.scene'],
} satisfies Record<string, string[]>;
