import { beforeEach, expect, test, vi } from 'vitest';
import { Label, stage } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { frames, tap } from '../../../../test/stage';
import { openViews, SmallView } from '../../../../test/views';

beforeEach(openViews);

test('the layers lie on the stage in their order, and what they leave free can be touched', async () => {
  expect(stage.children.map(({ name }) => name)).toEqual(
    Object.values(LayerType).filter((name) => typeof name === 'string'),
  );
  const onTap = vi.fn();
  const button = new Label();
  Object.assign(button, { text: 'below', width: 100, height: 100 });
  button.on('click', onTap, button);
  m.gLayerMgr.addNodeToLayer(button, LayerType.PageLayer);
  await tap(50, 50);
  expect(onTap).toHaveBeenCalledOnce();
});

test('one tap beside the content is one call, however often the view was shown', async () => {
  class Popup extends SmallView {
    override onClickMask(): void {
      m.uiMgr.hideUI(Popup);
    }
  }
  const view = await m.uiMgr.showUI(Popup);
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

test('a view of another size is stretched to the stage, with its content in the middle', async () => {
  const view = await m.uiMgr.showUI(SmallView);
  const box = view?.ui.getChildByName('main_box');
  expect([view?.ui.width, view?.ui.height, box?.x, box?.y]).toEqual([750, 1334, 175, 517]);
});
