/** Puts the values where "$1", "$2" … stand first in a text. They come escaped where the text is markup. */
export function buildSystemChatMsg(params: readonly string[], template: string): string {
  const filled = new Set<string>();
  return template.replace(/\$(\d+)/g, (place, number: string) => {
    const value = params[Number(number) - 1];
    if (value === undefined || filled.has(number)) return place;
    filled.add(number);
    return value;
  });
}
