import { expect, it, vi } from 'vitest';
import { Box } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { openViews } from '../../../../test/views';
import { HeroPage } from './HeroPage';

class SmallPage extends HeroPage {
  static readonly _name = 'SmallPage';
  override layerType = LayerType.PageLayer;

  override afterInit(): void {
    this.ui = new Box();
  }

  override afterShow(): void {
    super.afterShow();
    void this.showHeads(this.ui);
  }

  override onUpdateUI(hid: number): void {
    this.choose(hid);
  }

  protected override draw(): void {}
}

it('keeps the hero who is asked for while the heads still load', async () => {
  await openViews();
  let loaded = (): void => {};
  const selectRoleByHid = vi.fn();
  const heads = new Promise<void>((settle) => {
    loaded = settle;
  });
  Object.assign(m, {
    role_m: { getAllHeroids: () => [7, 8], getCurHid: () => 7 },
    common_tab: { showRoleListIn: () => heads, selectRoleByHid, refreshRoleList: () => {} },
  });
  await m.uiMgr.showUI(SmallPage);
  m.uiMgr.updateUI(SmallPage, 8);
  loaded();
  await vi.waitFor(() => expect(selectRoleByHid).toHaveBeenCalledWith(8));
});
