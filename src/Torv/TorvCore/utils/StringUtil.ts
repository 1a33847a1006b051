import { Language } from '#src/Const/Language';

const rareStr = ['', '白色', '蓝色', '紫色', '橙色', '红色', '彩色'];

/** Chinese numerals, names of rarities, and small text operations that count UTF-16 units. */
export class StringUtil {
  /** Runs of carriage returns. */
  static readonly LINE_BREAK = /\r+/g;
  /** White space and backslashes. */
  static readonly BLANK_REG = /[\s\\]/g;
  /** A colour with alpha. */
  static readonly ARGB_COLOR = /[0-9a-fA-F]{8}/;
  static readonly HTML = /<[^>]+>/g;
  static readonly DELETE_SPACE = /\s/g;
  static readonly NumericExp = /^\d+$/;
  static readonly NonNumericExp = /\D/;
  /** Names of players: 1 to 48 characters without these signs. */
  static readonly ActorNameExp = /^[^>|!@#$%&*^?]{1,48}$/;

  /** "十一", "二十", "一百零一", "十万"; nothing below 0. */
  static getCStr2(value: number): string {
    if (value < 0) return '';
    if (value <= 10) return digit(value);
    return value < 20 ? digit(10) + digit(value - 10) : numeral(value);
  }

  /** The numerals 0 to 10 only. */
  static getCStr(value: number): string {
    return value >= 0 && value <= 10 ? digit(value) : '';
  }

  /** "白色" to "彩色" for the rarities 1 to 6. */
  static getRareStr(rarity: number): string {
    return rareStr[rarity] ?? '';
  }

  /** Without the white space around it; a text of several lines stays as it is. */
  static trimSpace(text: string): string {
    const inner = text.trim();
    return /[\n\r\u2028\u2029]/.test(inner) ? text : inner;
  }

  /** Chinese characters count 2. */
  static getStringLength(text: string): number {
    return text.length + text.replace(/[^\u4e00-\u9fa5]/g, '').length;
  }

  static isChinese(text: string): boolean {
    return /^[\u4e00-\u9fa5]+$/.test(text);
  }

  static getNumInStr(text: string | null | undefined): string {
    return text?.replace(/[^0-9]/g, '') ?? '';
  }

  /** Characters from 0x7F on count 2. */
  static strByteLen(text: string): number {
    return text.length + text.replace(/[\0-\x7e]/g, '').length;
  }
}

/** The texts of the numerals 0 to 10, which stand one after the other in the language table. */
function digit(value: number): string {
  return m.st.getLanguage(Language.COM_BASE_NUM_0 + value);
}

/** The numeral of a number from 20 on; gaps between its places are filled with one zero. */
function numeral(value: number): string {
  const places: readonly [size: number, unit: number][] = [
    [10_000, Language.COM_BASE_NUM_10000],
    [1000, Language.COM_BASE_NUM_1000],
    [100, Language.COM_BASE_NUM_100],
    [10, Language.COM_BASE_NUM_10],
  ];
  let text = '';
  let rest = value;
  let isGap = false;
  for (const [size, unit] of places) {
    const count = Math.floor(rest / size);
    rest %= size;
    if (count > 0) text += (isGap ? digit(0) : '') + StringUtil.getCStr2(count) + m.st.getLanguage(unit);
    isGap = text !== '' && count === 0;
  }
  if (rest > 0) text += (isGap ? digit(0) : '') + digit(rest);
  return text;
}
