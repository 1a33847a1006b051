/** The first floor of the lair, as a row of `cfg_instanceZombie`; the others follow without gaps. */
export const firstLairFloor = 225101;
/** Floors of a stretch. */
export const lairStretch = 10;
