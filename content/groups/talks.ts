/** The first talk begins with the first scene. */
export default {
  scene: ['Scenes/Story/StoryNoNPC.scene', 'res/atlas/uiRes/story.atlas'],
} satisfies Record<string, string[]>;
