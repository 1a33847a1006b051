/** Writes a time unit by unit, from the unit `to` down to the unit `from` (0 second … 5 year). */
export class DateStyle {
  constructor(
    /** Text after each unit; the last one written goes without. */
    readonly format: readonly string[],
    readonly from: number,
    readonly to: number,
    /** Values below 10 get a zero in front. */
    readonly isFormatNum: boolean,
  ) {}

  /** `fields` by unit, 0 second … 5 year. */
  write(fields: readonly number[]): string {
    let text = '';
    for (let unit = this.to; unit >= this.from; unit--) {
      const field = String(fields[unit]);
      text += this.isFormatNum ? field.padStart(2, '0') : field;
      if (unit !== this.from) text += this.format[unit];
    }
    return text;
  }
}
