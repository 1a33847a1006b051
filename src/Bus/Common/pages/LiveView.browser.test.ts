import { beforeEach, expect, test } from 'vitest';
import { Box } from '#engine';
import { CustomEventType } from '#src/Const/CustomEventType';
import { LayerType } from '#src/Const/LayerType';
import { ServerTime } from '#src/Sys/ServerTime';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { frames, tap } from '../../../../test/stage';
import { openViews } from '../../../../test/views';
import { LiveView } from './LiveView';

const gold = new Signal('gold');
const power = new Signal<number>('power');
const done: Answer<object> = { ok: true, data: {}, code: 1, timedOut: false };
const refused: Answer<object> = { ok: false, data: {}, code: 5, timedOut: false };
const silent: Answer<object> = { ok: false, data: undefined, code: undefined, timedOut: true };

/** Its button asks for something whose answer the test gives. */
class PriceView extends LiveView {
  static readonly _name: string = 'PriceView';
  override layerType = LayerType.PopUpUILayer;
  protected override readonly follows = [gold, power];
  readonly button = new Box();
  readonly drawn: unknown[] = [];
  loads = 0;
  first = done;
  answer: ((answer: Answer<object>) => void) | undefined;
  asked = 0;
  /** Without one it rests as long as all buttons do. */
  rest: number | undefined = 0;
  isLadder = false;
  private price: number | undefined;

  override afterInit(): void {
    this.ui = new Box();
    Object.assign(this.ui.addChild(this.button), { x: 100, y: 100, width: 100, height: 100 });
    this.button.on('click', this.buy, this);
  }

  override onUpdateUI(price: number): void {
    this.price = price;
    this.redraw();
  }

  protected override async load(): Promise<Answer<object>> {
    this.loads++;
    return this.first;
  }

  protected override draw(): void {
    this.drawn.push(this.price);
  }

  private buy(): void {
    const ask = () => {
      this.asked++;
      return new Promise<Answer<object>>((settle) => {
        this.answer = settle;
      });
    };
    void (this.isLadder ? this.climb(this.button, ask) : this.press(this.button, ask, this.rest));
  }
}

async function openPrice(): Promise<PriceView> {
  await openWith(PriceView, 30);
  const view = m.uiMgr.getUI(PriceView);
  if (!view) throw new Error('No view');
  return view;
}

/** Texts that the player was told. */
let said: string[] = [];
const say = (text: string): string => {
  said.push(text);
  return text;
};
/** Lets all promises settle. */
const settle = (): Promise<void> => new Promise((resolve) => setTimeout(resolve));

beforeEach(async () => {
  await openViews();
  said = [];
  const st = { getLanguage: () => say('late'), errorCodeTips: (code: number) => say(`no ${code}`) };
  Object.assign(m, { st });
});

test('draws with its data, once a frame however much changes, and not while it is hidden', async () => {
  const view = await openPrice();
  gold.dispatch();
  frames();
  expect(view.drawn).toEqual([30]);
  gold.dispatch();
  power.dispatch(5);
  frames(3);
  expect(view.drawn).toEqual([30, 30]);

  gold.dispatch();
  m.uiMgr.hideUI(PriceView);
  power.dispatch(6);
  frames();
  expect(view.drawn).toHaveLength(2);
  await openPrice();
  frames();
  expect([view.drawn.length, view.loads]).toEqual([3, 2]);
});

test('asks anew with each new day and VIP grade, for limits may be others, as long as it shows', async () => {
  const view = await openPrice();
  ServerTime.newDay.dispatch();
  m.gEventMgr.event(CustomEventType.VIP_GRADE_CHANGE, 5);
  expect(view.loads).toBe(3);
  m.uiMgr.hideUI(PriceView);
  m.gEventMgr.event(CustomEventType.VIP_GRADE_CHANGE, 6);
  expect(view.loads).toBe(3);
});

test('a button pays once for two taps, and is free again after each way in which it can end', async () => {
  const view = await openPrice();
  const { button } = view;
  frames();
  const ends = [
    { answer: done, words: [], loads: 1 },
    { answer: refused, words: ['no 5'], loads: 2 },
    { answer: silent, words: ['no 5', 'late'], loads: 3 },
  ];
  for (const [index, { answer, words, loads }] of ends.entries()) {
    await tap(150, 150);
    frames(2, 200);
    expect(button.alpha).toBeLessThan(1);
    await tap(150, 150);
    expect(view.asked).toBe(index + 1);
    view.answer?.(answer);
    await settle();
    expect(said).toEqual(words);
    expect([button.alpha, view.loads]).toEqual([1, loads]);
    frames(2, 200);
  }
});

test('a double tap is one press, however quick the answer was, and the button stays bright', async () => {
  const view = await openPrice();
  view.rest = undefined;
  frames();
  for (const asked of [1, 2]) {
    await tap(150, 150);
    frames(1, 200);
    view.answer?.(done);
    await settle();
    await tap(150, 150);
    frames(1, 200);
    expect([view.asked, view.button.alpha]).toEqual([asked, 1]);
    frames(1, 200);
    await settle();
  }
});

test('the second half of a double tap leaves a refusal to be read', async () => {
  const view = await openPrice();
  view.rest = undefined;
  frames();
  await tap(150, 150);
  view.answer?.(refused);
  await settle();
  frames(1, 200);
  await tap(150, 150);
  expect([view.asked, said]).toEqual([1, ['no 5']]);
});

test('many steps in a row: whoever goes on tapping after a double tap means each tap', async () => {
  const view = await openPrice();
  view.isLadder = true;
  frames();
  const asked: number[] = [];
  for (let i = 0; i < 5; i++) {
    await tap(150, 150);
    view.answer?.(done);
    await settle();
    frames(2, 100);
    await settle();
    asked.push(view.asked);
  }
  expect(asked).toEqual([1, 1, 2, 3, 4]);
});

test('a page that is left before the answer says the refusal, and asks for nothing more', async () => {
  const view = await openPrice();
  frames();
  await tap(150, 150);
  m.uiMgr.hideUI(PriceView);
  view.answer?.(refused);
  await settle();
  expect(said).toEqual(['no 5']);
  expect([view.loads, view.button.alpha]).toEqual([1, 1]);
});

test('a press that fails in one view has the others ask, too', async () => {
  const below = await openPrice();
  class Dialog extends PriceView {
    static override readonly _name = 'Dialog';
  }
  await openWith(Dialog, 40);
  m.uiMgr.getUI(Dialog)?.refused(refused);
  expect(below.loads).toBe(2);
});

test('says why a page has no records', async () => {
  await openPrice();
  const view = m.uiMgr.getUI(PriceView);
  m.uiMgr.hideUI(PriceView);
  if (view) view.first = silent;
  await openPrice();
  await settle();
  expect(said).toEqual(['late']);
});
