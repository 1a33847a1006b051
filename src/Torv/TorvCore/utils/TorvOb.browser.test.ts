/*
 * Checks that a view's marked methods start after its load method, follow the bag's state and stop
 * after its destroy method, for a decorated class and for a decorated subclass of it.
 */
import { beforeEach, expect, it } from 'vitest';
import { action, observable, observer, react, reactor, render } from './TorvOb';

class Bag {
  @observable accessor items: string[] = [];
  @observable accessor gold = 0;

  /**
   * Changes must happen inside an action, and reactions wait until it ends, so both fields are
   * updated before a view redraws.
   */
  @action add(item: string, gold: number): void {
    this.items.push(item);
    this.gold += gold;
  }
}

let bag: Bag;
let seen: string[];

class View {
  constructor(readonly name: string) {}

  onInit(title: string): void {
    seen.push(`init ${title}`);
  }

  onDestroyUI(): void {
    seen.push('destroyed');
  }
}

@observer()
class BagView extends View {
  static readonly _name = 'BagView';

  @render
  showItems(): void {
    seen.push(`items ${bag.items.join()}`);
  }

  @reactor
  followGold(): () => void {
    return react(
      () => bag.gold,
      (gold) => seen.push(`gold ${gold}`),
    );
  }
}

@observer()
class GuildBagView extends BagView {
  override onInit(title: string): void {
    super.onInit(title);
    seen.push('guild');
  }
}

beforeEach(() => {
  bag = new Bag();
  seen = [];
});

it.each([BagView, GuildBagView])('redraws from its load until it is destroyed (%o)', (type) => {
  const view = new type('bag');
  bag.add('a', 0);
  view.onInit('t');
  const loaded = type === GuildBagView ? ['init t', 'guild'] : ['init t'];
  // Both decorators see the same instance, yet each marked method runs once, and only after the
  // subclass has finished its own onInit.
  expect(seen).toEqual([...loaded, 'items a', 'gold 0']);

  seen = [];
  bag.add('b', 5);
  expect(seen).toEqual(['items a,b', 'gold 5']);

  seen = [];
  view.onDestroyUI();
  // A second destroy still calls the method, but finds no reactions left to stop.
  view.onDestroyUI();
  bag.add('c', 5);
  expect(seen).toEqual(['destroyed', 'destroyed']);
});

it('leaves the class as it is', () => {
  expect(BagView._name).toBe('BagView');
  expect(BagView.name).toBe('BagView');
  expect(new BagView('bag')).toBeInstanceOf(BagView);
});
