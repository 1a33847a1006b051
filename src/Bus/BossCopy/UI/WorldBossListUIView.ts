import { WorldBossListViewLayout } from '#layouts/Scenes/BossCopy/WorldBossListView';
import { LayerType } from '#src/Const/LayerType';
import type { IT_instanceBossWorld } from '#tables';
import { outlastTap } from '../../Common/touch/outlastTap';
import { WorldBossPages } from './WorldBossPages';

/** The same bosses, for somebody who already stands among them. */
export class WorldBossListUIView extends WorldBossPages<WorldBossListViewLayout> {
  static readonly _name = 'WorldBossListUIView';
  static readonly layout = WorldBossListViewLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.close_btn, this.ui.black]) node.on('click', this.onHide, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.open(this.bosses.wbSelectedIndex);
  }

  protected override async go(row: IT_instanceBossWorld): Promise<void> {
    m.wboss_m.gotoWorldBoss(row.id, this.bossOf(row));
    this.onHide();
    // a second tap would lead the squad to the ground below the button
    outlastTap();
  }
}
