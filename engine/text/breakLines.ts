/** From and to in the text. */
type Stretch = readonly [from: number, to: number];
type Measure = (from: number, to: number) => number;

/** Stands for a picture in a text. */
export const pictureMark = '\uFFFC';

const opening = '（《〈「『【〔｛［“‘([{';
const closing = '，。、；：？！）》〉」』】〕｝］”’…—～·％,.;:?!)\\]}%';
/** Ideographs, kana, hangul, full-width signs and pictures. */
const wide = `${pictureMark}\\u2E80-\\uA4CF\\uAC00-\\uD7AF\\uF900-\\uFAFF\\uFE30-\\uFE4F\\uFF00-\\uFFEF\\u{20000}-\\u{3FFFF}`;

/** What stays together: one wide character or one word, with the signs that belong to it and the blanks behind. */
const clusters = new RegExp(
  `[${opening}]*(?:(?![${closing}])[${wide}]|[^ ${wide}${opening}${closing}][^ ${wide}]*)?[${closing}]* *`,
  'gu',
);
/** The same without regard to signs. */
const characters = new RegExp(`(?:[${wide}]|[^ ${wide}]+)? *`, 'gu');

/**
 * Breaks a text into lines of at most `width`; `measure` gives the width of a stretch.
 * Blanks at the end of a broken line hang over. No line begins with a closing sign, unless that costs a line.
 */
export function breakLines(text: string, width: number, measure: Measure): Stretch[] {
  const lines = fill(text, clusters, width, measure);
  if (lines.length === 1) return lines;
  const plain = fill(text, characters, width, measure);
  return plain.length < lines.length ? plain : lines;
}

function fill(text: string, pattern: RegExp, width: number, measure: Measure): Stretch[] {
  const lines: Stretch[] = [];
  let start = 0;
  let length = 0;
  const endLine = (at: number): void => {
    lines.push([start, withoutBlanks(text, start, at)]);
    start = at;
    length = 0;
  };
  for (const { 0: part, index } of text.matchAll(pattern)) {
    if (!part) continue;
    const end = index + part.length;
    const inkEnd = withoutBlanks(text, index, end);
    const ink = measure(index, inkEnd);
    if (length + ink > width && index > start) endLine(index);
    if (ink > width) {
      for (let at = index; at < inkEnd; ) {
        const next = at + ((text.codePointAt(at) ?? 0) > 0xffff ? 2 : 1);
        const letter = measure(at, next);
        if (length + letter > width && at > start) endLine(at);
        length += letter;
        at = next;
      }
    } else {
      length += ink;
    }
    if (end > inkEnd) length += measure(inkEnd, end);
  }
  lines.push([start, text.length]);
  return lines;
}

function withoutBlanks(text: string, from: number, to: number): number {
  let end = to;
  while (end > from && text[end - 1] === ' ') end--;
  return end;
}
