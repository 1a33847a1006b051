import { randomBytes, scrypt, timingSafeEqual } from 'node:crypto';
import { promisify } from 'node:util';
import { readIfThere, writeWhole } from '../files';

const hashOf = promisify<string, string, number, Buffer>(scrypt);

/** Bytes of a password's hash. */
const hashSize = 32;

interface Account {
  readonly id: number;
  readonly name: string;
  readonly salt: string;
  /** Salted hash of the secret that the client sends, in base64. */
  readonly hash: string;
}

/** Everybody who has registered, kept in one file. */
export class Accounts {
  private readonly byName: Map<string, Account>;

  constructor(private readonly file: string) {
    const accounts: Account[] = JSON.parse(readIfThere(file) ?? '[]');
    this.byName = new Map(accounts.map((account) => [account.name, account]));
  }

  /** False when the name is taken. */
  async register(name: string, secret: string): Promise<boolean> {
    if (this.byName.has(name)) return false;
    const salt = randomBytes(16).toString('base64');
    const hash = (await hashOf(secret, salt, hashSize)).toString('base64');
    if (this.byName.has(name)) return false;
    this.byName.set(name, { id: 10001 + this.byName.size, name, salt, hash });
    writeWhole(this.file, JSON.stringify([...this.byName.values()], null, 1));
    return true;
  }

  /** The account's id, undefined when name or secret are wrong. */
  async logIn(name: string, secret: string): Promise<number | undefined> {
    const account = this.byName.get(name);
    if (!account) return undefined;
    const hash = await hashOf(secret, account.salt, hashSize);
    return timingSafeEqual(hash, Buffer.from(account.hash, 'base64')) ? account.id : undefined;
  }
}
