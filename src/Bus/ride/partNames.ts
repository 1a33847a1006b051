/** What heroes refit, in the order in which one part waits for the other. */
export const partNames = ['引擎', '传动', '悬挂', '涡轮', '避震', '底盘', '轮胎', '刹车'];
