/** What floats over heads: it is there as soon as the first figure is. */
export default {
  scene: ['Scenes/HudViews/*.scene', 'Scenes/BossCommon/BossHpView.scene'],
} satisfies Record<string, string[]>;
