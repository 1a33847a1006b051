import type { IT_soulmachine } from '#tables';
import type { Id } from './ConfigTables';
import { GeneLookups } from './GeneLookups';

/** Items, equipment, suits and soul machines. */
export class ItemLookups extends GeneLookups {
  readonly GetItemData = this.byId('cfg_item');
  readonly GetItemSort = this.field('cfg_item', 'sort');
  readonly getAllItem = this.all('cfg_item');
  readonly getCurrencyData = this.byId('cfg_currency');

  readonly getEquipItem = this.byId('cfg_itemequip');
  readonly getItemEquipRefineData = this.byId('cfg_itemequiprefine');
  readonly getGeneralSuitInfo = this.byId('cfg_itemequipsuitstage');
  readonly getEliteSuitInfo = this.byId('cfg_itemequipsuitintensify');
  readonly getSuitAttr = this.byId('cfg_itemequipsuitattribute');

  readonly getSoulMachineItem = this.byId('cfg_soulmachine');
  readonly getSoulMachineStrengItem = this.byId('cfg_soulmachinestrengthen');
  private readonly soulMachineRows = this.all('cfg_soulmachine');
  private soulMachines?: readonly IT_soulmachine[];

  GetItemName(id?: Id): string {
    return this.GetItemData(id)?.name ?? '';
  }

  GetItemHeadIcon(id?: Id): string {
    return this.GetItemData(id)?.src ?? '';
  }

  /** A new item of the kind asks to be used. */
  ifShowUseTips(id?: Id): boolean {
    return Boolean(this.GetItemData(id)?.use_tips);
  }

  getSoulMachines(): readonly IT_soulmachine[] {
    this.soulMachines ??= [...this.soulMachineRows().values()];
    return this.soulMachines;
  }

  /** Items that a soul machine takes. */
  getSoulMachineItemMatsById(id?: Id): number[] {
    return this.getSoulMachineItem(id)?.materials.map(([item]) => item) ?? [];
  }
}
