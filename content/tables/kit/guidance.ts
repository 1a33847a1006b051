/** Kinds of guidance, as `TaskGuideType` names them. */
const [openView, playStory] = [1, 5];

/** A task that is done in a view: the player is led there. */
export const doneIn = (view: number) => ({ guide_type: [openView], guide_parameter: [[view]] });

/** A task that is done by seeing a story. */
export const toldIn = (story: number) => ({ guide_type: [playStory], guide_parameter: [[story]] });
