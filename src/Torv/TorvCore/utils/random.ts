const ALPHABET = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz';

/** A position out of `length` ones from `start` on; nothing when an argument is not a number. */
export function getArrayRandomIndex(start: number, length: number): number | undefined {
  const index = Math.floor(Math.random() * length + start);
  return Number.isNaN(index) ? undefined : index;
}

/** Distinct whole numbers from `min` to `max`, as many as asked for or as there are. */
export function getSomeRandomInt(min: number, max: number, count: number): number[] {
  const low = Math.min(min, max);
  const span = Math.abs(max - min) + 1;
  const drawn = new Set<number>();
  while (drawn.size < Math.min(count, span)) drawn.add(Math.floor(Math.random() * span + low));
  return [...drawn];
}

/** Elements from `count` distinct places of the list, in random order; nothing when there are not enough. */
export function getRandomArrayElements<T>(list: readonly T[], count: number): T[] | undefined {
  if (count < 1 || count > list.length) return undefined;
  const rest = [...list];
  return Array.from({ length: count }, () => rest.splice(Math.floor(Math.random() * rest.length), 1)).flat(1);
}

/** Random characters of the first `radix` ones of 0-9A-Za-z; without a length a version 4 UUID in capitals. */
export function GetUUID(length = 0, radix = 0): string {
  const draw = (limit: number) => Math.floor(Math.random() * limit);
  if (length) return Array.from({ length }, () => ALPHABET[draw(radix || ALPHABET.length)]).join('');
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    ALPHABET.charAt(place === 'y' ? (draw(16) & 3) | 8 : draw(16)),
  );
}
