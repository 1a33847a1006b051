import { isNull } from '#src/Torv/TorvCore/utils/TypeUtil';

/** How an attribute's value is written: its `display_rule`. Percentages are stored in hundredths of a percent. */
export const attrValueType = { '': 0, int: 1, float0: 2, float1: 3, float2: 4 } as const;

/** An attribute's value: "1234", "12%", "12.3%" or "12.34%"; nothing without a display rule. */
export function returnValOfType(value?: number | null, type?: number | null): string | undefined {
  if (isNull(value) || isNull(type)) return undefined;
  if (type === attrValueType.int) return String(value);
  const decimals = type - attrValueType.float0;
  if (decimals < 0 || decimals > 2) return undefined;
  const unit = 10 ** (2 - decimals);
  return `${(Math.round(value / unit) / 10 ** decimals).toFixed(decimals)}%`;
}

/** An attribute's name and its value as text. */
export function returnAttrValItem(id: number, value: number): { name: string; val: string | undefined } {
  const attribute = m.st.getRoleSumAttr(id);
  return { name: attribute?.display_name ?? '', val: returnValOfType(value, attribute?.display_rule) };
}

const units = [
  [1e12, 1e12, '万亿'],
  [1e8, 1e8, '亿'],
  [1e5, 1e4, '万'],
] as const;

/** "99999", from there on "10.0万", "1.0亿", "1.0万亿". */
export function numTranfer(amount?: number | null, decimals = 1): string | undefined {
  if (isNull(amount)) return undefined;
  const unit = units.find(([from]) => amount >= from);
  return unit ? (amount / unit[1]).toFixed(decimals) + unit[2] : String(Math.round(amount));
}

const digits = ['零', '一', '二', '三', '四', '五', '六', '七', '八', '九'];
const places = ['', '十', '百', '千'];

/** Chinese numerals with every place named: "一十五", "一百零一"; nothing for 0. */
export function toChineseNum(value: number | string): string {
  const number = Math.trunc(Number(value));
  if (!(number > 0)) return '';
  if (number < 10_000) return writePlaces(String(number));
  const rest = String(number % 10_000);
  const gap = rest.length < 4 ? '0' : '';
  return `${toChineseNum(number / 10_000)}万${writePlaces(gap + rest)}`;
}

/** Up to four digits; of the zeros in front of a digit one is written. */
function writePlaces(number: string): string {
  let text = '';
  for (const [i, digit] of [...number].entries()) {
    const next = number[i + 1] ?? '0';
    if (digit !== '0') text += digits[Number(digit)] + (places[number.length - 1 - i] ?? '');
    else if (next !== '0') text += digits[0];
  }
  return text;
}
