import type { ECopy } from '#src/Const/ECopy';
import { EVipFunction } from '#src/Const/vip';
import type { IT_viplv } from '#tables';
import { factorIn } from './factorIn';

/** What the VIP grades allow, whatever the player's own is. */
export class Privileges {
  private readonly known = new Map<ECopy, number>();

  /** Whether some grade adds something to a kind of instance: one of `func`, or anything at all. */
  has(copyId: ECopy, func = ~0): boolean {
    const bits = this.known.get(copyId) ?? this.bitsOf(copyId);
    this.known.set(copyId, bits);
    return (bits & func) !== 0;
  }

  /** The first grade from which on stages are fought by themselves. */
  get autoGrade(): number | undefined {
    return this.rows.find(({ auto_challenge }) => auto_challenge)?.lvl;
  }

  /** The first grade that encourages by itself. */
  inspireGrade(copyId: ECopy): number | undefined {
    return this.rows.find((row) => inspires(row, copyId))?.lvl;
  }

  /** The first grade that uses several entries at once; 0 when none does. */
  timesGrade(copyId: ECopy): number {
    return this.rows.find((row) => factorIn(row, copyId) > 0)?.lvl ?? 0;
  }

  /** Entries that the highest such grade uses at once; 0 when none does. */
  mostTimes(copyId: ECopy): number {
    return factorIn(
      this.rows.findLast((row) => factorIn(row, copyId) > 0),
      copyId,
    );
  }

  private get rows(): IT_viplv[] {
    return [...m.st.getAllVipLVData().values()];
  }

  private bitsOf(copyId: ECopy): number {
    const { rows } = this;
    const isAuto = rows.some(({ auto_challenge }) => auto_challenge?.includes(copyId));
    return (
      (isAuto ? EVipFunction.AUTON_CHANGE : 0) |
      (this.inspireGrade(copyId) === undefined ? 0 : EVipFunction.AUTON_INSPIRE) |
      (rows.some((row) => factorIn(row, copyId) > 0) ? EVipFunction.TIMES_CHANGE : 0)
    );
  }
}

const inspires = ({ auto_inspire }: IT_viplv, copyId: ECopy): boolean =>
  auto_inspire?.[0]?.includes(copyId) ?? false;
