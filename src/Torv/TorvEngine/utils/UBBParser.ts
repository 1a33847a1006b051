/** What a tag becomes. `attribute` is what stands behind its "=". */
type Convert = (name: string, isEnd: boolean, attribute: string) => string;

const font =
  (style: string): Convert =>
  (_name, isEnd, attribute) =>
    isEnd ? '</font>' : `<font style='${style}${attribute}'>`;
const sameTag: Convert = (name, isEnd) => (isEnd ? `</${name}>` : `<${name}>`);

/** Turns UBB markup, "[b]…[/b]" and the like, into that of the engine's rich text. */
export class UBBParser {
  static readonly inst = new UBBParser();

  /** Pixels of every picture; while the width is 0, each has its own size. */
  defaultImgWidth = 0;
  defaultImgHeight = 0;

  #text = '';
  #position = 0;
  readonly #tags = new Map<string, Convert>([
    ['url', (_name, isEnd, attribute) => (isEnd ? '</a>' : this.#link(attribute || this.getTagText()))],
    ['img', (_name, isEnd) => (isEnd ? '' : this.#picture(this.getTagText(true)))],
    ['b', font('font-weight:bold')],
    ['i', font('font-style:italic')],
    ['u', font('text-decoration:underline')],
    ['sup', sameTag],
    ['sub', sameTag],
    ['color', font('color:')],
    ['font', font('font-family:')],
    ['size', font('font-size:')],
  ]);

  /** Unknown tags stay as they are. With `remove`, the known ones are dropped instead of converted. */
  parse(text: string | null | undefined, remove = false): string {
    this.#text = text ?? '';
    this.#position = 0;
    let markup = '';
    for (let before = this.getTagText(true); before !== undefined; before = this.getTagText(true)) {
      markup += before;
      const start = this.#position;
      const end = this.#text.indexOf(']', start);
      if (end < 0) return markup + this.#text.slice(start);
      this.#position = end + 1;
      const tag = this.#text.slice(start, end + 1);
      const [, slash, written = '', attribute = ''] = /^\[(\/?)([^=]*)=?(.*)\]$/s.exec(tag) ?? [];
      const name = written.toLowerCase();
      const converted = this.#tags.get(name)?.(name, slash === '/', attribute);
      if (converted === undefined) markup += tag;
      else if (!remove) markup += converted;
    }
    return markup + withPlainBrackets(this.#text.slice(this.#position));
  }

  /**
   * The text up to the next tag, or nothing when none follows. A bracket behind a backslash is text. With `remove`,
   * reading goes on at the tag.
   */
  getTagText(remove = false): string | undefined {
    let end = this.#text.indexOf('[', this.#position);
    while (this.#text[end - 1] === '\\') end = this.#text.indexOf('[', end + 1);
    if (end < 0) return undefined;
    const text = this.#text.slice(this.#position, end);
    if (remove) this.#position = end;
    return withPlainBrackets(text);
  }

  #link(target = ''): string {
    return `<a href='${target}' target='_blank'>`;
  }

  #picture(source?: string): string {
    if (!source) return '';
    const { defaultImgWidth: width, defaultImgHeight: height } = this;
    return width ? `<img src='${source}' width='${width}' height='${height}'/>` : `<img src='${source}'/>`;
  }
}

const withPlainBrackets = (text: string): string => text.replaceAll('\\[', '[');
