import type { Node } from '#engine';
import { LiveView } from './LiveView';

/** A page that works on one hero, whom the player chooses among the squad's heads. */
export abstract class HeroPage<L extends Node = Node> extends LiveView<L> {
  /** Whom the page shows; 0 before the heads are there. */
  protected hid = 0;

  /**
   * Puts the squad's heads into the page, at each show. It opens with the first hero who has a dot, else with the one
   * whom the last page showed.
   */
  protected async showHeads(host: Node, dot: (hid: number) => boolean = () => false): Promise<void> {
    await m.common_tab.showRoleListIn(host, (hid) => this.choose(hid), dot);
    if (!this.isShow()) return;
    m.common_tab.selectRoleByHid(m.role_m.getAllHeroids()?.find(dot) ?? m.role_m.getCurHid());
  }

  /** Another hero was chosen. */
  protected choose(hid: number): void {
    this.hid = hid;
    this.redraw();
  }

  protected override redraw(): void {
    super.redraw();
    m.common_tab.refreshRoleList();
  }
}
