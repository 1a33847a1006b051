/** VIP experience that each yuan brings. */
export const experienceAYuan = 100;
