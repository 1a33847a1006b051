/** Ids of the attributes that tables name most. */
export const hp = 11003;
export const power = 11007;
export const attack = 11011;
export const defense = 11014;
export const moveSpeed = 11023;
export const violent = 12019;
export const deadly = 12023;
