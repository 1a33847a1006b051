import type { IT_soulmachine } from '#tables';
import type { ConfigTables, Id } from './ConfigTables';

export type ItemLookups = ReturnType<typeof itemLookups>;

/** Items, equipment, suits and soul machines. */
export function itemLookups(tables: ConfigTables) {
  const soulMachineRows = tables.all('cfg_soulmachine');
  let soulMachines: undefined | readonly IT_soulmachine[];
  const items = {
    GetItemData: tables.byId('cfg_item'),
    GetItemSort: tables.field('cfg_item', 'sort'),
    getAllItem: tables.all('cfg_item'),
    getCurrencyData: tables.byId('cfg_currency'),

    getEquipItem: tables.byId('cfg_itemequip'),
    getItemEquipRefineData: tables.byId('cfg_itemequiprefine'),
    getGeneralSuitInfo: tables.byId('cfg_itemequipsuitstage'),
    getEliteSuitInfo: tables.byId('cfg_itemequipsuitintensify'),
    getSuitAttr: tables.byId('cfg_itemequipsuitattribute'),

    getSoulMachineItem: tables.byId('cfg_soulmachine'),
    getSoulMachineStrengItem: tables.byId('cfg_soulmachinestrengthen'),

    GetItemName(id?: Id): string {
      return items.GetItemData(id)?.name ?? '';
    },

    GetItemHeadIcon(id?: Id): string {
      return items.GetItemData(id)?.src ?? '';
    },

    /** A new item of the kind asks to be used. */
    ifShowUseTips(id?: Id): boolean {
      return Boolean(items.GetItemData(id)?.use_tips);
    },

    getSoulMachines(): readonly IT_soulmachine[] {
      soulMachines ??= [...soulMachineRows().values()];
      return soulMachines;
    },

    /** Items that a soul machine takes. */
    getSoulMachineItemMatsById(id?: Id): number[] {
      return items.getSoulMachineItem(id)?.materials.map(([item]) => item) ?? [];
    },
  };
  return items;
}
