import type { Node } from '#engine';
import { LiveView } from './LiveView';

/** A page that works on one hero, whom the player chooses among the squad's heads. */
export abstract class HeroPage<L extends Node = Node> extends LiveView<L> {
  /** Whom the page shows; 0 before the heads are there. */
  protected hid = 0;

  /**
   * Puts the squad's heads into the page, at each show. It opens with `first`: the first hero who has a dot, unless the
   * page says otherwise, else the one whom the last page showed.
   */
  protected async showHeads(
    host: Node,
    dot: (hid: number) => boolean = () => false,
    first: number | undefined = m.role_m.getAllHeroids()?.find(dot),
  ): Promise<void> {
    // the page shows him while the heads still load
    this.hid = first ?? m.role_m.getCurHid() ?? m.role_m.getAllHeroids()?.[0] ?? 0;
    const choose = (chosen: number): void => this.choose(chosen);
    await m.common_tab.showRoleListIn(host, choose, dot, undefined, { left: 0, top: 0 });
    // or another one, whom somebody has asked for meanwhile
    if (this.isShow()) m.common_tab.selectRoleByHid(this.hid);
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
