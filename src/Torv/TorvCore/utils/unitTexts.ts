// Texts that stand behind the numbers of times and dates.
export const timeStr1: readonly string[] = ['秒', '分', '时', '天', '月', '年'];
export const dateStr1: readonly string[] = ['秒', '分', '时', '日', '月', '年'];
export const timeStr2 = '分';
export const timeStr3 = '秒';
export const timeStr4 = '分钟前';
export const timeStr5 = '小时前';
export const timeStr6 = '天前';
export const timeStr7: readonly string[] = ['天', '时', '分', '秒'];
export const timeStr8 = ' <1小时';
export const timeStr9 = '小时';
export const timeStr10 = '天';
export const timeStr11 = '时';
export const timeStr12 = '分';
export const timeStr13: readonly string[] = ['天', ':', ':', ''];
