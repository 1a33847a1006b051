import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_timeLimlitedGift } from '#tables';
import { limitedTypes, type TimeLimlitedType } from './TimeLimlitedType';
import { TimeLimlitedGiftView } from './UI/TimeLimlitedGiftView';

/** Gifts that can be bought for some time after a success. The server says which; nothing opens by itself. */
export class LimitedGifts {
  readonly changed = new Signal('changed');
  private gifts: readonly IT_timeLimlitedGift[] = [];
  /** The main-screen button of each kind that shows. */
  private readonly buttons = new Map<TimeLimlitedType, number>();

  timeLimitedGift(): void {
    hear(10550001, ({ gift_package }) => {
      this.gifts = gift_package.flatMap(({ id }) => m.st.getTimeLimlitedGift(id) ?? []);
      for (const type of limitedTypes) this.showButton(type);
      this.changed.dispatch();
    });
  }

  /** Whether there is a gift of a kind, and the button that leads to it. */
  isTimeLimlitedOpen(type: TimeLimlitedType): { had: boolean; openMid: number } {
    const [first] = this.of(type);
    return { had: first !== undefined, openMid: first ? m.st.getTimeLimlitedGiftMid(first) : 0 };
  }

  async showTimeLimlitedWin(type: TimeLimlitedType): Promise<void> {
    if (this.of(type).length > 0) await openWith(TimeLimlitedGiftView, type);
  }

  /** In the order in which the server names them. */
  of(type: TimeLimlitedType | undefined): IT_timeLimlitedGift[] {
    return this.gifts.filter(({ trigger_type }) => trigger_type === type);
  }

  private showButton(type: TimeLimlitedType): void {
    const { had, openMid } = this.isTimeLimlitedOpen(type);
    const shown = this.buttons.get(type);
    if (shown !== undefined && shown !== openMid) m.main_m.lockBtnById(shown);
    this.buttons.delete(type);
    if (!had) return;
    this.buttons.set(type, openMid);
    m.main_m.unLockBtnById(openMid);
  }
}
