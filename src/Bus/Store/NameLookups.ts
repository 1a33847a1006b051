import { longestName } from '#src/Const/nameLengths';
import type { ConfigTables } from './ConfigTables';

const attempts = 31;

/** Random names for new accounts and heroes. */
export function nameLookups(tables: ConfigTables) {
  const accountNames = tables.all('cfg_nameaccount');
  const roleNames = tables.all('cfg_namerole');

  /** Joins the halves of two of the first `size` rows; low ids begin a name more often. */
  function draw(size: number): string | undefined {
    const names = accountNames();
    let tried: string | undefined;
    for (let i = 0; i < attempts; i++) {
      const last = Math.floor(Math.random() * (size + 1));
      const first = Math.floor(Math.random() * ((size % last) + 1));
      const start = names.get(String(first))?.name_first;
      const end = names.get(String(last))?.name_last;
      if (start && end && start.length + end.length <= longestName.player) return start + end;
      tried ??= `${start}-${end}`;
    }
    ELog.i(`随机名称：${tried}`);
    return undefined;
  }
  const names = {
    /** Nothing when no fitting name came up. */
    getName(): string | undefined {
      return draw(accountNames().size);
    },

    /** Drawn from the account names too, as many as there are names for heroes. */
    getRoleName(): string | undefined {
      return draw(roleNames().size);
    },
  };
  return names;
}
