import { getItem, setItem, setObj } from '#src/Torv/TorvCore/utils/localItems';
import { isArr, isString } from '#src/Torv/TorvCore/utils/TypeUtil';
import { digestOf } from './passwords';

// Accounts that were used on this device. Their digests open them: none goes into a log.

export interface KnownAccount {
  readonly name: string;
  readonly digest: string;
}

/** Texts of name, comma and digest, the newest first. */
export const ACCOUNT_CACHE_KEY = 'accountsData';
const nameKey = 'usrName';
const digestKey = 'pwd';

const isDigest = (text: string): boolean => /^[\da-f]{32}$/i.test(text);

export function readAccounts(): KnownAccount[] {
  const entries = readEntries();
  const accounts = entries.map(toAccount);
  const converted = accounts.map(toEntry);
  if (converted.some((entry, i) => entry !== entries[i])) setObj(ACCOUNT_CACHE_KEY, converted);
  return accounts;
}

/** The account that was used last. */
export function readLastAccount(): KnownAccount | undefined {
  const name = getItem(nameKey);
  const kept = getItem(digestKey);
  if (!name || !kept) return undefined;
  const digest = isDigest(kept) ? kept : digestOf(kept);
  if (digest !== kept) setItem(digestKey, digest);
  return { name, digest };
}

export function cacheUsrNameAndPwd(account: KnownAccount): void {
  const entry = toEntry(account);
  const entries = readAccounts().map(toEntry);
  setItem(nameKey, account.name);
  setItem(digestKey, account.digest);
  setObj(ACCOUNT_CACHE_KEY, entries.includes(entry) ? entries : [entry, ...entries]);
}

/** A text that can't be read counts as none. */
function readEntries(): string[] {
  try {
    const entries: unknown = JSON.parse(getItem(ACCOUNT_CACHE_KEY) ?? '[]');
    return isArr(entries) ? entries.filter(isString).filter((entry) => entry.includes(',')) : [];
  } catch {
    return [];
  }
}

/** Older entries hold the password itself. */
function toAccount(entry: string): KnownAccount {
  const [, name, digest] = /^(.*),([\da-f]{32})$/is.exec(entry) ?? [];
  if (name && digest) return { name, digest };
  const comma = entry.indexOf(',');
  return { name: entry.slice(0, comma), digest: digestOf(entry.slice(comma + 1)) };
}

function toEntry({ name, digest }: KnownAccount): string {
  return `${name},${digest}`;
}
