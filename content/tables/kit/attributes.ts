/** Ids of the attributes that tables name most. */
export const hp = 11003;
export const nowHp = 11004;
export const power = 11007;
export const energy = 11008;
export const attack = 11011;
export const defense = 11014;
export const trueDamage = 11015;
export const dodge = 11018;
export const attackSpeed = 11022;
export const moveSpeed = 11023;
export const shieldPoints = 11028;
export const ward = 12006;
export const violent = 12019;
export const allDamage = 12061;
export const allProtection = 12062;
/** More experience for each kill, in 1/10000. */
export const learning = 13002;

/** What fighters bring along; everything else is added to it. */
export const baseHp = 11001;
export const baseAttack = 11009;
export const baseDefense = 11012;
/** Rates in 1/10000 that multiply the sum. */
export const hpRate = 12001;
export const attackRate = 12003;
export const defenseRate = 12004;

/** States that a fighter is in as long as they are above 0. */
export const silenced = 14004;
export const iced = 14007;
export const stunned = 14008;
export const taunted = 14011;
