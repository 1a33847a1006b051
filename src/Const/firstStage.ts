/** The first stage of the main line, as a row of `cfg_instanceplot`; the others follow without gaps. */
export const firstStage = 200001;
