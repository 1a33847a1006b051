export default { scene: ['Scenes/Main/Outpost.scene', 'd3Res/d3Scenes/character_gene.ls'] } satisfies Record<
  string,
  string[]
>;
