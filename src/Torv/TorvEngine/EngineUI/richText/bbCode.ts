/** What names behind a "$" stand for, in the order in which they are replaced. */
export const bbcodeValueMap: Readonly<Record<string, string>> = {
  金币: 'uiRes/common1/coins.png',
  钻石: 'uiRes/common1/icon_diamond.png',
  Red: '#FD3F3F',
  Green: '#2CE402',
  Brown: '#A2794D',
  Yellow: '#FFC332',
};

// "name:value;name:value", where the semicolon may be missing: a value and the next name then stand together.
const name = String.raw`\w+(?:-\w+)?`;
const value = String.raw`(?:\$*|#)\w+`;
const pairs = String.raw`${name}:(?:(?:\$*|#)\w{2,}(?:-\w+)?:)*${value}`;
const tag = new RegExp(
  [
    String.raw`\[t=(?<style>(?:${pairs}(?:;${pairs})*;?)?)\]`,
    String.raw`\[img=(?<src>[^\]]*?(?:jpg|png)|\$*[\u4e00-\u9fa5]*)\]`,
    String.raw`\[a=(?<href>\w+)\]`,
  ].join('|'),
  'g',
);

/** "[t=color:$Green]ready[/t]", "[img=$钻石]", "[a=shop]Shop[/a]" as markup; what fits no form stays as written. */
export function parseBBCode(text: string): string {
  if (!text?.trim()) return text;
  let markup = text.replaceAll('[/t]', '</span>').replaceAll('[/a]', '</a>');
  for (const [preset, meaning] of Object.entries(bbcodeValueMap)) {
    markup = markup.replace(new RegExp(String.raw`\$+${preset}`, 'g'), meaning);
  }
  return markup.replace(tag, (...match) => {
    const { style, src, href }: Record<string, string | undefined> = match.at(-1);
    if (style !== undefined) return `<span style='${style}'>`;
    return src === undefined ? `<a href='${href}'>` : `<img src='${src}'></img>`;
  });
}
