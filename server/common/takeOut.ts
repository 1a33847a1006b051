import { ErrorCode, Refusal } from '../game/ErrorCode';

/** Takes things out of a list by their ids; refuses when one isn't there. */
export function takeOut<Thing extends { readonly id: number }>(
  list: Thing[],
  ids: readonly number[],
): Thing[] {
  return ids.map((id) => {
    const place = list.findIndex((thing) => thing.id === id);
    const [thing] = place < 0 ? [] : list.splice(place, 1);
    if (!thing) throw new Refusal(ErrorCode.BAD_REQUEST);
    return thing;
  });
}
