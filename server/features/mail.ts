import { EmailAction, EmailStatus, GiftsStatus } from '#src/Bus/Email/EmailConst';
import type { Goods } from '#src/Its/Goods';
import { alloy, diamonds, honour } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { letters } from '../../content/tables/kit/letters';
import { type LetterRecord, lettersOf } from '../common/letters';
import { isMoney } from '../common/money';
import { give } from '../common/purse';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** One that has lain in the box for so many hours. */
function letter(config_id: number, hours: number, goods: Goods = {}, content: string[] = []): LetterRecord {
  const send_time = now() - 3600 * hours;
  const isClaimed = Object.keys(goods).length === 0;
  return { id: 0, config_id, title: [], content, send_name: '', goods, send_time, isRead: false, isClaimed };
}

/** Letters to a player: he reads them, takes what lies in them, and throws them away. */
export default {
  handlers: {
    10260001: (_, { player }) => {
      const letters = lettersOf(player);
      const mail_list = letters.map((letter) => {
        const { id, config_id, title, send_time, isRead } = letter;
        return {
          id,
          config_id,
          title: [...title],
          send_time,
          status: isRead ? EmailStatus.Read : EmailStatus.UnRead,
          type: giftsOf(letter),
        };
      });
      return { total_count: letters.length, mail_list };
    },

    10260002: ({ mail_id }, client) => {
      const letter = find(client, mail_id);
      letter.isRead = true;
      const { config_id, title, content, send_name, goods } = letter;
      const { items = [], genes = [], experience = 0 } = goods;
      return {
        mail_id,
        config_id,
        title: [...title],
        content: [...content],
        send_name,
        asset: items
          .filter(([id]) => isMoney(id))
          .map(([asset_type, asset_num]) => ({ asset_type, asset_num })),
        goods: items.filter(([id]) => !isMoney(id)).map(([base_id, num]) => ({ base_id, num })),
        gene: genes.flatMap(([base_id, star_rank, strg_rank, count, limit_id = 0]) =>
          Array.from({ length: count }, () => ({ base_id, star_rank, strg_rank, limit_id })),
        ),
        exp: experience,
        type: giftsOf(letter),
      };
    },

    10260003: ({ mail_id }, client) => {
      const letters = lettersOf(client.player);
      const place = letters.findIndex(({ id }) => id === mail_id);
      if (letters[place] && giftsOf(letters[place]) === GiftsStatus.Exist)
        throw new Refusal(ErrorCode.LETTER_NOT_EMPTY);
      // one that is gone already is what was asked for
      if (place >= 0) letters.splice(place, 1);
      return {};
    },

    10260004: ({ mail_id }, client) => {
      takeGoods(client, find(client, mail_id));
      return { mail_id };
    },

    10260006: ({ type }, client) => {
      const letters = lettersOf(client.player);
      if (type !== EmailAction.DeleteAll) return takeAll(client, letters);
      const kept = letters.filter((letter) => !letter.isRead || giftsOf(letter) === GiftsStatus.Exist);
      letters.splice(0, letters.length, ...kept);
      return {};
    },
  },

  players: {
    hour: { letters: [letter(letters.chapters + 1, 0.25), letter(letters.chapters, 0.75)] },
    rich: {
      letters: [
        { ...letter(letters.honour, 40, { items: [[honour, 40]] }), isRead: true, isClaimed: true },
        { ...letter(letters.chapters + 5, 30), isRead: true },
        letter(
          letters.leftBehind,
          6,
          {
            items: [
              [gearItem(8, 5, 6), 1],
              [alloy, 400],
              [diamonds, 20],
            ],
          },
          ['点名室 8-9'],
        ),
        letter(letters.chapters + 6, 2),
      ],
    },
  },
} satisfies Feature;

function find({ player }: Client, mail_id: number): LetterRecord {
  const letter = lettersOf(player).find(({ id }) => id === mail_id);
  if (!letter) throw new Refusal(ErrorCode.LETTER_GONE);
  return letter;
}

function giftsOf({ goods, isClaimed }: LetterRecord): GiftsStatus {
  if (Object.keys(goods).length === 0) return GiftsStatus.Null;
  return isClaimed ? GiftsStatus.Owner : GiftsStatus.Exist;
}

/** Gives what lies in a letter, once; whoever asks again has it already. */
function takeGoods(client: Client, letter: LetterRecord): void {
  if (letter.isClaimed) return;
  give(client, letter.goods);
  letter.isClaimed = true;
}

/** Gives what there is room for, the oldest first, and answers with the reason why the rest stays in its letters. */
function takeAll(client: Client, letters: readonly LetterRecord[]): { res?: { result: ErrorCode } } {
  let result: ErrorCode | undefined;
  for (const letter of letters) {
    try {
      client.game.change(() => {
        if (giftsOf(letter) !== GiftsStatus.Exist) return;
        takeGoods(client, letter);
        letter.isRead = true;
      });
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      result ??= error.code;
    }
  }
  return result ? { res: { result } } : {};
}
