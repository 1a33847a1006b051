import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Box, Button, set } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { finger, frames } from '../../../../test/stage';
import { openViews, SmallView } from '../../../../test/views';
import { LiveView } from '../pages/LiveView';
import { HoldRepeat } from './HoldRepeat';

class FeedView extends LiveView {
  static readonly _name = 'FeedView';
  override layerType = LayerType.PageLayer;
  readonly button = set(new Button(), { x: 100, y: 100, width: 100, height: 100 });

  override afterInit(): void {
    this.ui = new Box();
    this.ui.addChild(this.button);
  }

  protected override draw(): void {}
}

/** Lets everything run that waits for a settled promise. */
const ended = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));

/** Time in ms at which each step ran, since the press. */
let steps: number[] = [];
let time = 0;
let answer: Answer<object>;
/** Steps without an answer yet. */
let waiting: { due: number; settle(answer: Answer<object>): void }[] = [];

async function pass(ms: number): Promise<void> {
  for (let left = ms; left > 0; left -= 50) {
    time += 50;
    frames(1, 50);
    for (const { due, settle } of waiting) if (due <= time) settle(answer);
    await ended();
  }
}

async function press(from: 'press' | 'reply', answerTime = 0): Promise<FeedView> {
  const view = await m.uiMgr.showUI(FeedView);
  if (!view) throw new Error('No view');
  new HoldRepeat(view, view.button, { waits: [400, 400, 400, 200], from }, () => {
    steps.push(time);
    return new Promise((settle) => waiting.push({ due: time + answerTime, settle }));
  });
  frames();
  await finger('down', 150, 150);
  time = 0;
  return view;
}

beforeEach(async () => {
  await openViews();
  Object.assign(m, { st: { errorCodeTips: () => '' } });
  steps = [];
  waiting = [];
  time = 0;
  answer = { ok: true, data: {}, code: 1, timedOut: false };
});

/** Some tests leave the finger down; the browser refuses to lift it twice. */
afterEach(() => finger('up', 150, 150).catch(() => {}));

describe('a held button', () => {
  it('pays at its pace, counted from the press', async () => {
    await press('press', 100);
    await pass(1900);
    await finger('up', 150, 150);
    await pass(500);
    expect(steps).toEqual([0, 400, 800, 1200, 1400, 1600, 1800]);
  });

  it('waits after each answer where the next step needs it', async () => {
    await press('reply', 100);
    await pass(2100);
    await finger('up', 150, 150);
    expect(steps).toEqual([0, 500, 1000, 1500, 1800, 2100]);
  });

  it('goes on from an answer that was still due when the finger came back', async () => {
    await press('reply', 300);
    await finger('up', 150, 150);
    await pass(100);
    await finger('down', 150, 150);
    await pass(1400);
    await finger('up', 150, 150);
    expect(steps).toEqual([0, 700, 1400]);
  });

  it('pays once for a double tap, and for each tap after it', async () => {
    await press('press');
    const paid: number[] = [];
    for (let taps = 1; taps <= 4; taps++) {
      await finger('up', 150, 150);
      await pass(100);
      paid.push(steps.length);
      await finger('down', 150, 150);
    }
    expect(paid).toEqual([1, 1, 2, 3]);
  });

  it('tells of a refusal once, however many steps were under way', async () => {
    const view = await press('press', 1000);
    const told = vi.spyOn(view, 'refused');
    answer = { ok: false, data: {}, code: 5, timedOut: false };
    await pass(2500);
    expect([steps.length, told.mock.calls.length]).toEqual([3, 1]);
  });

  it.each<[string, (view: FeedView) => unknown]>([
    ['is lifted', () => finger('up', 150, 150)],
    ['slides off', () => finger('move', 300, 300)],
    ['is taken away by the phone', () => finger('cancel', 150, 150)],
    ['presses a page that closes', () => m.uiMgr.hideUI(FeedView)],
    ['lies under a popup', () => m.uiMgr.showUI(SmallView)],
    [
      'was lifted while the button was disabled',
      async ({ button }) => {
        button.disabled = true;
        await finger('up', 150, 150);
        button.disabled = false;
      },
    ],
    [
      'gets a refusal',
      () => {
        answer = { ok: false, data: {}, code: 5, timedOut: false };
        return pass(400).then(() => steps.pop());
      },
    ],
  ])('pays no more when the finger %s', async (_, leave) => {
    const view = await press('press');
    await pass(100);
    await leave(view);
    await pass(1000);
    expect(steps).toEqual([0]);
  });
});
