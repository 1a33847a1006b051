import type { Button } from '#engine';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';

/**
 * Goes on after some seconds, which stand on a button behind its text. Like all countdowns of the owner this ends by
 * `DateUtil.countdownClearAll`.
 */
export function countOn(
  owner: object,
  button: Button,
  text: string,
  seconds: number,
  goOn: () => void,
): void {
  DateUtil.countdown(owner, seconds, (left) => {
    button.label = `${text}(${left}s)`;
    if (left === 0) goOn();
  });
}
