import { randomBytes } from 'node:crypto';

/** Random keys, each standing for a value until it runs out. */
export class Tickets<Value> {
  private readonly issued = new Map<string, { readonly value: Value; readonly end: number }>();

  /** `life` in ms. */
  constructor(private readonly life: number) {}

  issue(value: Value): string {
    const now = Date.now();
    for (const [key, { end }] of this.issued) if (end <= now) this.issued.delete(key);
    const key = randomBytes(24).toString('base64url');
    this.issued.set(key, { value, end: now + this.life });
    return key;
  }

  read(key: string): Value | undefined {
    const ticket = this.issued.get(key);
    return ticket && ticket.end > Date.now() ? ticket.value : undefined;
  }

  /** Reads a key that is good for one use. */
  redeem(key: string): Value | undefined {
    const value = this.read(key);
    this.issued.delete(key);
    return value;
  }
}
