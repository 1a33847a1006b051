/** A tap on a thing tells at once what it is. */
export default {
  scene: ['Scenes/Tip/DetailsView.scene', 'prefab/tip*.prefab'],
} satisfies Record<string, string[]>;
