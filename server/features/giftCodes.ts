import { count, times } from '../common/counts';
import { isTaken, take } from '../common/offers';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** After so many wrong codes nobody may guess on for an hour. */
const mostGuesses = 10;
const anHour = { seconds: 3600 };
const wrong = 'wrong codes';

/** Codes that give something, once to each player. */
export default {
  handlers: {
    10020010: ({ redeem_code }, client) => {
      const code = plain(redeem_code);
      if (times(client, wrong, anHour) >= mostGuesses) throw new Refusal(ErrorCode.TOO_MANY_CODES);
      const item = client.game.rules.giftCodes?.get(code);
      if (item === undefined) {
        // answered, not thrown: the count has to stay
        count(client, wrong, anHour);
        return { res: { result: ErrorCode.WRONG_CODE } };
      }
      const key = `code ${code}`;
      if (isTaken(client, key, 'ever')) throw new Refusal(ErrorCode.CODE_USED);
      take(client, key, 'ever', true, { items: [[item, 1]] });
      return {};
    },
  },
} satisfies Feature;

/** Blanks and case don't count. */
const plain = (code: string): string => code.replace(/\s/g, '').toUpperCase();

/** Reads a list of codes and the items they give: "SOUP=30002, LANTERN=30003". */
export function readGiftCodes(list: string): ReadonlyMap<string, number> {
  return new Map(
    list
      .split(',')
      .map((entry) => entry.split('='))
      .map(([code = '', item]): [string, number] => [plain(code), Number(item)])
      .filter(([code, item]) => code !== '' && Number.isSafeInteger(item)),
  );
}
