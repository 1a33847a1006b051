/** A styled segment, as far as its style bracket tells. */
export interface StyleItem {
  readonly text: string;
  /** CSS. */
  readonly style: string;
  readonly color?: string;
  /** 0 when the bracket names the item without its number. */
  readonly prop_id?: number;
}

/** Texts in spans. */
export interface Spans {
  readonly markup: string;
  /** Width units of the texts. */
  readonly length: number;
}

/** "[color:#FF0000,prop_id:7]sword[-]"; the text ends at the first "[-]" and stays in its line. */
const segment =
  /\[((?:(?:color:#(?:[\da-fA-F]{6}|[\da-fA-F]{3})|(?:prop|ply)_id:\d*),?)+)\]((?:(?!\[-\])[^\n])+)\[-\]/g;

/** One span; nothing for an empty text. */
export function txtSpan(text: string, style = '', propId?: number): string | undefined {
  if (!text) return undefined;
  const css = style && ` style='${style}'`;
  const name = propId ? ` name='${propId}'` : '';
  return `<span${css}${name}>${text}</span>`;
}

/** Width units of a text: 1 for an ideograph, a half for every other character. */
export function returnTxtLen(text: string): number {
  return text.replace(/[^\u4e00-\u9fa5]/g, '').length / 2 + text.length / 2;
}

/** Reads one styled segment, from its bracket to "[-]". */
export function returnTxtStyleItem(styled: string): StyleItem {
  const [, items = '', text = styled] = styled.matchAll(segment).next().value ?? [];
  return readStyle(items, text);
}

/** Puts each part of a line into a span of its own. Blank text in front of a segment can be left out. */
export function toSpans(line: string, keepBlanks: boolean): Spans {
  let markup = '';
  let length = 0;
  let end = 0;
  const add = (text: string, style?: string, propId?: number) => {
    markup += txtSpan(text, style, propId) ?? '';
    length += returnTxtLen(text);
  };
  for (const { 0: whole, 1: items = '', 2: text = '', index } of line.matchAll(segment)) {
    const before = line.slice(end, index);
    if (keepBlanks || before.trim()) add(before);
    const { style, prop_id } = readStyle(items, text);
    add(text, style, prop_id);
    end = index + whole.length;
  }
  add(line.slice(end));
  return { markup, length };
}

function readStyle(items: string, text: string): StyleItem {
  let style = '';
  let color: string | undefined;
  let prop_id: number | undefined;
  for (const [, name, value = ''] of items.matchAll(/(\w+):([#\w]*)/g)) {
    if (name === 'color') {
      color = value;
      style += `color:${value};`;
    } else if (name === 'prop_id') {
      prop_id = Number(value);
      style += 'text-decoration:underline;';
    }
  }
  return { text, style, color, prop_id };
}
