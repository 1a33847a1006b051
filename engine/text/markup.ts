/*
 * Turns a string with tags into a flat list of runs. `readMarkup` goes through the tags from left
 * to right and gives the text between them the style and link of the innermost open context. An
 * opening tag pushes a context derived from the one around it, and an end tag cuts the stack back,
 * so styles nest without a tree.
 */
import { pictureMark } from './breakLines';
import type { TextStyle } from './TextStyle';

/** Text in one style, or a picture, of a rich text. */
export interface MarkupRun {
  /**
   * Never empty: a picture has `pictureMark` here, and a `br` a lone newline.
   */
  readonly text: string;
  readonly style: TextStyle;
  /** Where a tap leads; null outside of links. */
  readonly href: string | null;
  readonly image: MarkupImage | null;
}

/** A size of null is the picture's own. */
export interface MarkupImage {
  /** One of our own paths; "" for any other address. */
  readonly src: string;
  readonly width: number | null;
  readonly height: number | null;
}

interface Context {
  readonly tag: string;
  readonly style: TextStyle;
  readonly href: string | null;
}

type Pairs = ReadonlyMap<string, string>;

/**
 * Quoted values may contain ">". When the quotes don't pair up, the last alternative ends the tag
 * at the next ">" instead. A letter must follow "<", so "1 < 2 <3" stays text.
 */
const tags = /<(\/?)([a-z][a-z0-9]*)((?:[^<>"']|"[^"]*"|'[^']*')*|[^<>]*)>/gi;
const attributes = /([a-z-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/gi;
const entities = /&(?:#(\d{1,7})|(nbsp|lt|gt|amp|quot|apos));/g;
const signs: Pairs = new Map([
  ['nbsp', '\u00A0'],
  ['lt', '<'],
  ['gt', '>'],
  ['amp', '&'],
  ['quot', '"'],
  ['apos', "'"],
]);
const styled = new Set(['span', 'font', 'b', 'i', 'u', 'a', 'sup', 'sub']);

/** Reads markup into runs. What isn't markup shows as typed; unknown tags are left out. */
export function readMarkup(markup: string, style: TextStyle): MarkupRun[] {
  const runs: MarkupRun[] = [];
  const contexts: Context[] = [];
  const outermost: Context = { tag: '', style, href: null };
  let read = 0;
  const add = (text: string, image: MarkupImage | null = null): void => {
    const { style, href } = contexts.at(-1) ?? outermost;
    if (text) runs.push({ text, style, href, image });
  };
  for (const match of markup.matchAll(tags)) {
    const [whole, slash, name = '', rest = ''] = match;
    // Entities are decoded after the tags are found, so `&lt;b&gt;` shows as text and opens
    // nothing.
    add(decode(markup.slice(read, match.index)));
    read = match.index + whole.length;
    const tag = name.toLowerCase();
    if (slash) {
      // Closing a tag also closes what was opened inside it: in `<b>b<i>c</b>d</i>` the "d" is
      // plain, and the late `</i>` finds nothing to close.
      const begin = contexts.findLastIndex((context) => context.tag === tag);
      if (begin >= 0) contexts.length = begin;
    } else if (tag === 'br') {
      add('\n');
    } else if (tag === 'img') {
      add(pictureMark, readImage(readAttributes(rest)));
    } else if (styled.has(tag)) {
      contexts.push(enter(tag, readAttributes(rest), contexts.at(-1) ?? outermost));
    }
  }
  add(decode(markup.slice(read)));
  return runs;
}

function readAttributes(text: string): Pairs {
  const pairs = new Map<string, string>();
  // The slash of a self-closing tag goes first, or an unquoted last value would swallow it.
  for (const [, name = '', double, single, bare] of text.replace(/\/\s*$/, '').matchAll(attributes)) {
    pairs.set(name.toLowerCase(), decode(double ?? single ?? bare ?? ''));
  }
  return pairs;
}

const decode = (text: string): string =>
  text.replace(entities, (whole, code: string | undefined, name: string | undefined) => {
    // One pass only: `&amp;lt;` becomes `&lt;` and is not decoded again.
    if (name) return signs.get(name) ?? whole;
    const point = Number(code);
    // `fromCodePoint` throws above this limit, so such a number stays as typed.
    return point <= 0x10ffff ? String.fromCodePoint(point) : whole;
  });

function readImage(values: Pairs): MarkupImage {
  const src = values.get('src') ?? '';
  return {
    src: /^(\w+:|\/)/.test(src.trim()) ? '' : src,
    width: lengthIn(values.get('width')),
    height: lengthIn(values.get('height')),
  };
}

/**
 * Later steps win: the tag itself, then the `color` attribute, then the `style` keys in their
 * order.
 */
function enter(tag: string, values: Pairs, { style: outer, href }: Context): Context {
  const style = { ...outer };
  if (tag === 'b') style.bold = true;
  if (tag === 'i') style.italic = true;
  if (tag === 'u') style.underline = true;
  if (tag === 'sup' || tag === 'sub') {
    // Taken from the outer size, before it shrinks: in text of 20, `sup` rises by 7 and is set at
    // 12.
    style.rise += outer.fontSize * (tag === 'sup' ? 0.35 : -0.12);
    style.fontSize *= 0.6;
  }
  style.color = values.get('color') || style.color;
  for (const part of (values.get('style') ?? '').split(';')) {
    const colon = part.indexOf(':');
    if (colon > 0) applyStyle(style, part.slice(0, colon).trim().toLowerCase(), part.slice(colon + 1).trim());
  }
  return { tag, style, href: tag === 'a' ? (values.get('href') ?? href) : href };
}

/** One key of a `style` attribute; every family is the shipped sans. */
function applyStyle(
  style: { -readonly [K in keyof TextStyle]: TextStyle[K] },
  key: string,
  value: string,
): void {
  switch (key) {
    case 'color':
      style.color = value || style.color;
      break;
    case 'font':
      // Needs the "px", so that a weight such as 700 in front isn't taken for the size.
      style.fontSize = lengthIn(/[\d.]+px/.exec(value)?.[0]) ?? style.fontSize;
      // The shorthand can add bold or italic but doesn't take them away.
      style.bold ||= /\bbold\b/.test(value);
      style.italic ||= /\bitalic\b/.test(value);
      break;
    case 'font-size':
      style.fontSize = lengthIn(value) ?? style.fontSize;
      break;
    case 'font-weight':
      style.bold = value === 'bold' || Number(value) >= 600;
      break;
    case 'font-style':
      style.italic = value === 'italic';
      break;
    case 'text-decoration':
      style.underline = value.includes('underline');
  }
}

/** "26px" or "26"; null when it is neither. */
function lengthIn(text: string | undefined): number | null {
  const length = Number.parseFloat(text ?? '');
  // NaN fails this comparison too, so unreadable and negative lengths both give null, while 0 is
  // kept.
  return length >= 0 ? length : null;
}
