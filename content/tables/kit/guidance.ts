/** A `TaskGuideType`. */
const openView = 1;

/** A task that is done in a view: the player is led there. */
export const doneIn = (view: number) => ({ guide_type: [openView], guide_parameter: [[view]] });
