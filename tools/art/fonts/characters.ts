import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Where texts come from that the client shows. */
export const textFolders = ['boot', 'content', 'server', 'src'];

/** Texts of the login part, which starts before the whole font is there. */
const loginFolders =
  /^(boot|content\/layouts\/Scenes\/(login|loading|common)|src\/(?!Bus|Its)|src\/Bus\/login|server\/account)\b/;

/** Beyond the common characters, those that players like in their names. */
const names =
  '琦煜烨玥曦婷钰睿梓萱璇馨瑾琪瑜璐珂珺雯倩筱嫣骁翊晟晗晔昱炜焱燚鑫淼垚犇喆彧栩楠沐泓淇滢濠瀚灏皓祺羿芷芸苒茗荃菡蓓薇蘅赟闫韬飒' +
  '骞鸢麒麟黛峥嵘嵩徵憬懿攸斐旖旻晏晞暄曜栀梵歆毓溥滕潇漪璟璧璨瓒甯禧竺笙筠箫粲绮绾缈翎翾芃芊芮茜荀莞菁蔺薰谌轲迦逍郦酆钊铎隽霁' +
  '霆霏飏馥骥鸾黯魑魅魍魉饕餮昊';

const digitsAndLatin = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => 32 + i));

/** Characters with the first file that uses each; some that any text may have, and those of players, have none. */
export type Characters = ReadonlyMap<string, string>;

interface Needed {
  /** Those of all texts of the game. */
  readonly all: Characters;
  /** Those that only players write. */
  readonly more: Characters;
  /** Those of the login part. */
  readonly login: Characters;
}

/** All characters that players may see. */
export function characters(): Needed {
  const all = mapOf(digitsAndLatin + punctuation());
  const login = mapOf(`${digitsAndLatin}，。！？：；、（）《》“”·…—`);
  for (const folder of textFolders.filter((path) => existsSync(path))) {
    for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
      const file = join(folder, name).replaceAll('\\', '/');
      if (!/\.(ts|json|html|txt)$/.test(file) || file.includes('.test.')) continue;
      const isLogin = loginFolders.test(file);
      for (const character of readFileSync(file, 'utf8').match(/[^\0-\x7f]/gu) ?? []) {
        if (!all.get(character)) all.set(character, file);
        if (isLogin && !login.get(character)) login.set(character, file);
      }
    }
  }
  const written = mapOf(commonChinese() + names);
  return { all, more: new Map([...written].filter(([character]) => !all.has(character))), login };
}

const mapOf = (text: string): Map<string, string> => new Map([...text].map((character) => [character, '']));

/** The 3,755 characters that Chinese texts are made of, first level of the national set. */
function commonChinese(): string {
  return nationalSet(0xb0, 0xd7);
}

function punctuation(): string {
  return nationalSet(0xa1, 0xa1) + nationalSet(0xa3, 0xa3);
}

function nationalSet(firstRow: number, lastRow: number): string {
  const bytes: number[] = [];
  for (let row = firstRow; row <= lastRow; row++) {
    for (let column = 0xa1; column <= 0xfe; column++) bytes.push(row, column);
  }
  return new TextDecoder('gb2312').decode(Uint8Array.from(bytes)).replaceAll('\ufffd', '');
}
