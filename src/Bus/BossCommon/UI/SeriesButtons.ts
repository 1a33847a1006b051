import type { Button } from '#engine';

const [open, closed] = ['uiRes/common2/ty_btn_paging.png', 'uiRes/common2/ty_btn_paging2.png'];

interface SeriesLayout {
  readonly page1: Button;
  readonly page2: Button;
  readonly page3: Button;
}

/** The series of a page of bosses, side by side. */
export class SeriesButtons {
  private readonly buttons: readonly Button[];

  /** `turnTo` gets the place of the series, from 0. */
  constructor({ page1, page2, page3 }: SeriesLayout, turnTo: (page: number) => unknown) {
    this.buttons = [page1, page2, page3];
    for (const [page, button] of this.buttons.entries()) button.on('click', () => turnTo(page), this);
  }

  /** Shows which series is open. */
  light(page: number): void {
    for (const [place, button] of this.buttons.entries()) button.skin = place === page ? open : closed;
  }
}
