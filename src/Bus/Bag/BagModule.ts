import type { AppModule } from '#src/Torv/TorvCore/Module';
import { BagModel } from './BagModel';
import { Inventory } from './Inventory';

/** The player's items, and what he does with them. */
export class BagModule extends Inventory implements AppModule {
  static readonly _name = 'bag_m';
  readonly model = new BagModel();

  start(): void {}

  initModule(): void {
    m.netMgr.on(10030001, ({ data }) => this.takeAll(data));
    m.netMgr.on(10030002, ({ data }) => this.gainAllItems(data.goods_msg, data.location));
  }
}

declare global {
  interface Registry {
    bag_m: BagModule;
  }
}
