import { HeroLookups } from './HeroLookups';

const maxLength = 5;
const attempts = 31;

/** Random names for new accounts and heroes. */
export class NameLookups extends HeroLookups {
  private readonly accountNames = this.all('cfg_nameaccount');
  private readonly roleNames = this.all('cfg_namerole');

  /** Nothing when no fitting name came up. */
  getName(): string | undefined {
    return this.draw(this.accountNames().size);
  }

  /** Drawn from the account names too, as many as there are names for heroes. */
  getRoleName(): string | undefined {
    return this.draw(this.roleNames().size);
  }

  /** Joins the halves of two of the first `size` rows; low ids begin a name more often. */
  private draw(size: number): string | undefined {
    const names = this.accountNames();
    let tried: string | undefined;
    for (let i = 0; i < attempts; i++) {
      const last = Math.floor(Math.random() * (size + 1));
      const first = Math.floor(Math.random() * ((size % last) + 1));
      const start = names.get(String(first))?.name_first;
      const end = names.get(String(last))?.name_last;
      if (start && end && start.length + end.length <= maxLength) return start + end;
      tried ??= `${start}-${end}`;
    }
    ELog.i(`随机名称：${tried}`);
    return undefined;
  }
}
