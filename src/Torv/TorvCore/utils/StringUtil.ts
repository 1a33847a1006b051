/** Text operations, and the fixed texts from which the date formats are built. */
export class StringUtil {
  static readonly timeStr1: readonly string[] = ['秒', '分', '时', '天', '月', '年'];
  static readonly dateStr1: readonly string[] = ['秒', '分', '时', '日', '月', '年'];
  static readonly timeStr2 = '分';
  static readonly timeStr3 = '秒';
  static readonly timeStr4 = '分钟前';
  static readonly timeStr5 = '小时前';
  static readonly timeStr6 = '天前';
  static readonly timeStr7: readonly string[] = ['天', '时', '分', '秒'];
  static readonly timeStr8 = ' <1小时';
  static readonly timeStr9 = '小时';
  static readonly timeStr10 = '天';
  static readonly timeStr11 = '时';
  static readonly timeStr12 = '分';
  static readonly timeStr13: readonly string[] = ['天', ':', ':', ''];
}
