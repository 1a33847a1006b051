/*
 * Shows views on a real stage and checks what they do to their surroundings: which layers they
 * cover, where taps end up, how they are stretched and what they leave behind. The views are local
 * subclasses of `SmallView` whose overrides add what a case needs. `showUI` brings each view up
 * first; after that the tests call its `onHide` and `onShow` directly to repeat the cycle.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Box, Button, type Clock, gameClock, Image, Label, type Node, realClock, set, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { frames, tap } from '../../../../test/stage';
import { openViews, SmallView } from '../../../../test/views';
import { popIn } from '../utils/popIn';

beforeEach(openViews);

test('the layers lie on the stage in their order, and what they leave free can be touched', async () => {
  expect(stage.children.map(({ name }) => name)).toEqual(
    Object.values(LayerType).filter((name) => typeof name === 'string'),
  );
  const onTap = vi.fn();
  const button = new Label();
  set(button, { text: 'below', width: 100, height: 100 });
  button.on('click', onTap, button);
  // A layer above this one that caught touches itself would keep the tap at 50, 50 from the label.
  m.gLayerMgr.addNodeToLayer(button, LayerType.PageLayer);
  await tap(50, 50);
  expect(onTap).toHaveBeenCalledOnce();
});

// Each row turns the photo into the node to add. `addChild` returns the photo, so `parent` leads
// back to the box.
test.each([
  ['is a photo', (photo: Image) => set(photo, { name: 'bg' })],
  ['holds one', (photo: Image) => set(new Box(), { name: 'bg' }).addChild(photo).parent],
])('what lies under a page whose ground %s is not drawn until the page goes', async (_, groundOf) => {
  class Page extends SmallView {
    override layerType = LayerType.PopUpUILayer;
    override afterInit(): void {
      super.afterInit();
      const ground = groundOf(set(new Image(), { skin: 'uiRes/page_ground.jpg', width: 750, height: 1334 }));
      if (ground) this.ui.addChild(ground, 0);
    }
  }
  const covered = () => stage.children.filter(({ covered }) => covered).length;
  const seen = [covered()];
  const page = await m.uiMgr.showUI(Page);
  frames();
  seen.push(covered());
  if (page) page.ui.alpha = 0.5;
  frames();
  seen.push(covered());
  if (page) page.ui.alpha = 1;
  frames();
  seen.push(covered());
  page?.onHide();
  // As many layers lie below a layer as its number says. The last count is taken without another
  // frame, so hiding has to uncover them at once.
  expect([...seen, covered()]).toEqual([0, LayerType.PopUpUILayer, 0, LayerType.PopUpUILayer, 0]);
});

test('one tap beside the content is one call, however often the view was shown', async () => {
  class Popup extends SmallView {
    override onClickMask(): void {
      m.uiMgr.hideUI(Popup);
    }
  }
  const view = await m.uiMgr.showUI(Popup);
  // `afterShow` registers the mask's handler on each show and `onHide` has no matching `off`, so
  // the repeats must not add up.
  for (let i = 0; i < 10; i++) {
    view?.onHide();
    view?.onShow();
  }
  frames();
  const hide = vi.spyOn(m.uiMgr, 'hideUI');
  await tap(50, 50);
  expect(hide).toHaveBeenCalledOnce();
  expect(m.uiMgr.isShowing(Popup)).toBe(false);
});

test('a view of another size is stretched to the stage, with its content where the layout wants it', async () => {
  const view = await m.uiMgr.showUI(SmallView);
  const box = view?.ui.getChildByName('main_box');
  expect([view?.ui.width, view?.ui.height, box?.x, box?.y]).toEqual([750, 1334, 175, 517]);
  // `centerX` is cleared because the edges now place the box: 750 - 24 - 24 = 702. `centerY` 100
  // moves it from 517 to 617.
  set(box ?? {}, { left: 24, right: 24, centerX: null, centerY: 100 });
  view?.resizeUI();
  expect([box?.x, box?.width, box?.y]).toEqual([24, 702, 617]);
});

test('a view of 200 nodes leaves nothing behind, however often it is shown', async () => {
  class Crowded extends SmallView {
    override afterInit(): void {
      super.afterInit();
      for (let i = 0; i < 200; i++) {
        const button = this.ui.addChild(new Button());
        set(button, { label: `${i}`, x: (i % 10) * 75, y: Math.floor(i / 10) * 60 });
      }
    }
    override onShow(): void {
      super.onShow();
      popIn(this.ui);
      for (const button of this.ui.children) button.on('click', this.onClickMask, this);
    }
  }
  const textures = vi.spyOn(WebGL2RenderingContext.prototype, 'createTexture');
  const view = await m.uiMgr.showUI(Crowded);
  const show = (): unknown[] => {
    view?.onHide();
    view?.onShow();
    frames(2, 250);
    // The texture count runs on through the whole test, so equal results mean that no later round
    // created one.
    return [listenersIn(stage), timersOf(gameClock), timersOf(realClock), textures.mock.calls.length];
  };
  const once = show();
  // No frame runs between these rounds, so each hide comes before a frame could move on what the
  // show began.
  for (let i = 0; i < 100; i++) {
    view?.onHide();
    view?.onShow();
  }
  expect(show()).toEqual(once);
});

/** Listeners on a node and all below it. */
function listenersIn(node: Node): number {
  // A node without this map counts as having no listeners.
  const own: ReadonlyMap<string, readonly unknown[]> = Reflect.get(node, 'listeners') ?? new Map();
  const counts = [...[...own.values()].map((list) => list.length), ...node.children.map(listenersIn)];
  return counts.reduce((sum, count) => sum + count, 0);
}

/**
 * Tweens count beside timers, so an animation left running shows up too.
 */
const timersOf = (clock: Clock): number =>
  Reflect.get(clock, 'timers').length + Reflect.get(clock.tweens, 'list').length;
