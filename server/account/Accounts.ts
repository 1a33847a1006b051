import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import type { Records } from '../game/Records';
import type { Store } from '../game/Store';

const hashOf = promisify<string, string, number, Buffer>(scrypt);

/** Bytes of a password's hash. */
const hashSize = 32;

interface Account {
  readonly id: number;
  readonly salt: string;
  /** Salted hash of the secret that the client sends, in base64. */
  readonly hash: string;
}

/** Everybody who has registered, by name. */
export class Accounts {
  private readonly accounts: Records<Account>;

  constructor(private readonly store: Store) {
    this.accounts = store.open('accounts', { id: 0, salt: '', hash: '' });
  }

  /** False when the name is taken. */
  async register(name: string, secret: string): Promise<boolean> {
    if (this.accounts.get(name)) return false;
    const salt = randomBytes(16).toString('base64');
    const hash = (await hashOf(secret, salt, hashSize)).toString('base64');
    if (this.accounts.get(name)) return false;
    this.store.change(() => this.accounts.set(name, { id: this.store.newId(), salt, hash }));
    return true;
  }

  idOf(name: string): number | undefined {
    return this.accounts.get(name)?.id;
  }

  /** The account's id, undefined when name or secret are wrong. */
  async logIn(name: string, secret: string): Promise<number | undefined> {
    const account = this.accounts.get(name);
    if (!account) return undefined;
    const hash = await hashOf(secret, account.salt, hashSize);
    return timingSafeEqual(hash, Buffer.from(account.hash, 'base64')) ? account.id : undefined;
  }
}
