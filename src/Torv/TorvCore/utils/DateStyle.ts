import { dateStr1, timeStr1 } from './unitTexts';

// Units of a time, by which the lists below and the fields to write are ordered.
export const TO_SECOND = 0;
export const TO_MINUTE = 1;
export const TO_HOUR = 2;
export const TO_DAY = 3;
export const TO_MONTH = 4;
export const TO_YEAR = 5;

export const FORMAT_1 = timeStr1;
export const FORMAT_2: readonly string[] = [':', ':', ':', ':', ':', ':'];
export const FORMAT_3 = dateStr1;

/** Writes a time unit by unit, from the unit `to` down to the unit `from`. */
export class DateStyle {
  constructor(
    /** Text after each unit; the last one written goes without. */
    readonly format: readonly string[],
    readonly from: number,
    readonly to: number,
    /** Values below 10 get a zero in front. */
    readonly isFormatNum: boolean,
  ) {}

  write(fields: readonly number[]): string {
    if (this.from > this.to) {
      ELog.e('输入参数有误!to参数必须大于等于from参数,请检查style参数的值');
      return '';
    }
    let text = '';
    for (let unit = this.to; unit >= this.from; unit--) {
      text += String(fields[unit]).padStart(this.isFormatNum ? 2 : 1, '0');
      if (unit !== this.from) text += this.format[unit];
    }
    return text;
  }
}
