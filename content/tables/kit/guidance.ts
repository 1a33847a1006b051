/** Some of `TaskGuideType`. */
const [openView, goToSomebody, chooseView, runGuide, playStory] = [1, 2, 3, 4, 5];

/** Guides of the first hours, in the order in which they come. */
export const guides = {
  wear: 1800,
  grow: 1801,
  chest: 1802,
  strengthen: 1803,
  promote: 1804,
  talents: 1805,
  tactics: 1806,
} as const;

/** A task that is done in a view: the player is led there. */
export const doneIn = (view: number) => ({ guide_type: [openView], guide_parameter: [[view]] });

/** A task that can be done in several views: the player chooses among those that are open. */
export const doneInAnyOf = (...views: number[]) => ({ guide_type: [chooseView], guide_parameter: [views] });

/** A task that somebody at the outpost sets: the leader walks to him and hears him out. */
export const setBy = (npc: number, ...lines: string[]) => ({
  guide_type: [goToSomebody],
  guide_parameter: [[390101, npc]],
  mis_dialog: lines.join(';'),
});

/** A task that is done by seeing a story. */
export const toldIn = (story: number) => ({ guide_type: [playStory], guide_parameter: [[story]] });

/** A task that begins with a guide, once; from then on a tap on it leads to the view where it is done. */
export const ledBy = (guide: number, ui_id: number) => ({
  guide_type: [runGuide],
  guide_parameter: [[guide]],
  guide_auto: 1 as const,
  ui_id,
});
