/** VIP experience that each yuan brings. */
export const experienceAYuan = 100;

export const signature = 30111;
export const storePass = 30112;

/** VIP experience that items bring, by their ids. */
export const vipItems: Readonly<Record<number, number>> = { [signature]: 100, [storePass]: 500 };
