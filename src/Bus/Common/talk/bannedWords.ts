/** The words of a list as the tables keep it: with commas between them, and some with stars. */
export function bannedWords(list: string): string[] {
  return list
    .replaceAll('*', '')
    .split(',')
    .filter((word) => word !== '');
}
