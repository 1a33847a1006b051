import type { vorlane_pt } from '#messages';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { type RoleItem, toRoleItem } from './RoleItem';

/**
 * The player's heroes, listed by their places in the squad at the login; whoever joins later comes last. Most look-ups
 * give nothing before the login.
 */
export class Heroes {
  /** Carries the hero whose level has risen. */
  readonly onRoleUpGrade = new Signal<number>('onRoleUpGrade');
  /** Carries the new hero, in a list. */
  readonly onRoleAdd = new Signal<readonly number[]>('onRoleAdd');
  /** Carries the hero of whom anything was told. */
  readonly roleDataChange = new Signal<number>('roleDataChange');
  readonly onMilitaryChange = new Signal<number>('onMilitaryChange');

  private rolesMap: Map<number, RoleItem> | undefined;
  private rolesId: number[] | undefined;
  private curHid: number | undefined;
  private curRoleId: number | undefined;

  /** Takes the squad as the login tells of it. */
  rolesMapInit(heroes: readonly vorlane_pt.Pt_HeroMsg[] | null | undefined): void {
    if (!heroes) return;
    const items = heroes.map(toRoleItem).sort((a, b) => a.index - b.index);
    this.rolesId = items.map(({ h_id }) => h_id);
    this.rolesMap = new Map(items.map((item) => [item.h_id, item]));
    if (items[0]) this.roleDataChange.dispatch(items[0].h_id);
  }

  /** Takes in a hero who has just joined. */
  addRole(hero: vorlane_pt.Pt_HeroMsg): void {
    const item = toRoleItem(hero);
    this.rolesMap ??= new Map();
    this.rolesId ??= [];
    this.rolesId.push(item.h_id);
    this.rolesMap.set(item.h_id, item);
    this.onRoleAdd.dispatch([item.h_id]);
    this.roleDataChange.dispatch(item.h_id);
  }

  /** Takes what a hero wears, and what that makes of him. */
  setRoleData(hid: number, panel: vorlane_pt.Sc_10020002 | null | undefined): void {
    const hero = this.getRoleById(hid);
    if (!hero || !panel) return;
    hero.h_power = panel.heropanel?.power ?? 0;
    hero.attrlist = panel.att_list;
    hero.equips = panel.equip_list;
    hero.superNum = panel.highatt_num;
    this.roleDataChange.dispatch(hid);
  }

  setRoleSlotForgeLevel(hid: number, pos: number, strengthenId: number): void {
    const worn = this.getRoleEquipBySlot(hid, pos);
    if (worn) worn.strg_num = strengthenId;
  }

  /** Levels only rise: an answer that comes late changes nothing. */
  setRoleRank(hid: number, level: number): void {
    const hero = this.getRoleById(hid);
    if (!hero) return;
    if (level > hero.grade) {
      hero.grade = level;
      m.YMain.allFuncIsOpenInit();
      this.onRoleUpGrade.dispatch(hid);
    }
    this.roleDataChange.dispatch(hid);
  }

  setCurRoleName(hid: number, name: string): void {
    const hero = this.getRoleById(hid);
    if (!hero) return;
    hero.h_name = name;
    this.roleDataChange.dispatch(hid);
  }

  /** The hero whom the pages of one hero show. */
  setCurShowRoleId(hid: number, roleId: number): void {
    this.curHid = hid;
    this.curRoleId = roleId;
  }

  /** The same, which holds for the equipment, too. */
  set_Er_CurRoleId(hid: number, roleId: number): void {
    this.setCurShowRoleId(hid, roleId);
  }

  getCurHid(): number | undefined {
    return this.curHid;
  }

  /** Class of the shown hero. */
  getCurRoleId(): number | undefined {
    return this.curRoleId;
  }

  getCurRoleName(): string | undefined {
    return this.getRoleById(this.curHid)?.h_name;
  }

  getRoleById(hid: number | null | undefined): RoleItem | undefined {
    return this.rolesMap?.get(hid ?? 0);
  }

  getRoleByIndex(place: number): RoleItem | undefined {
    return this.getRoleById(this.rolesId?.[place]);
  }

  getRoleIdByHid(hid: number): number | undefined {
    return this.getRoleById(hid)?.role_id;
  }

  getRoleGrade(hid: number): number | undefined {
    return this.getRoleById(hid)?.grade;
  }

  /** The last hero of a class. */
  getHidByRoleId(roleId: number): number | undefined {
    return this.getRolesArr()?.findLast(({ role_id }) => role_id === roleId)?.h_id;
  }

  /** The hindmost place of a class. */
  getMinIndexByRoleId(roleId: number): number | undefined {
    const places = this.getRolesArr()?.filter(({ role_id }) => role_id === roleId);
    return places?.length ? Math.max(...places.map(({ index }) => index)) : undefined;
  }

  ifHadRoleId(roleId: number): boolean | undefined {
    return this.getRolesArr()?.some(({ role_id }) => role_id === roleId);
  }

  getRolesMap(): ReadonlyMap<number, RoleItem> | undefined {
    return this.rolesMap;
  }

  getRolesArr(): RoleItem[] | undefined {
    return this.rolesMap && [...this.rolesMap.values()];
  }

  getAllHeroids(): readonly number[] | undefined {
    return this.rolesId;
  }

  getAllRoleJobId(): number[] | undefined {
    return this.getRolesArr()?.map(({ role_id }) => role_id);
  }

  getRolesNum(): number | undefined {
    return this.rolesMap?.size;
  }

  get tallestLevel(): number {
    return Math.max(0, ...(this.getRolesArr()?.map(({ grade }) => grade) ?? []));
  }

  getRoleEquipById(hid: number | undefined): RoleItem['equips'] {
    return this.getRoleById(hid)?.equips;
  }

  getRoleEquipBySlot(hid: number | undefined, pos: number): vorlane_pt.Pt_EquipList | undefined {
    return this.getRoleEquipById(hid)?.find((worn) => worn.pos === pos);
  }

  getEquipingIdByPos(hid: number, pos: number): number | undefined {
    return this.getRoleEquipBySlot(hid, pos)?.item_id;
  }

  /** What the shown hero wears in a slot. */
  getRoleEquipByPos(pos: number): number | undefined {
    return this.getRoleEquipBySlot(this.curHid, pos)?.id;
  }

  getRoleIsEquip(itemId: number): vorlane_pt.Pt_EquipList | undefined {
    return this.getRoleEquipById(this.curHid)?.find(({ item_id }) => item_id === itemId);
  }

  getRoleEqSuperAttrById(pos: number): readonly vorlane_pt.Pt_HighAttList[] | undefined {
    return this.getRoleEquipBySlot(this.curHid, pos)?.att_list;
  }

  getRoleEqSuperAttrNumById(): number | undefined {
    return this.getRoleById(this.curHid)?.superNum;
  }

  getAllRoleEquips(): vorlane_pt.Pt_EquipList[] {
    return this.getRolesArr()?.flatMap(({ equips = [] }) => equips) ?? [];
  }

  getHasEquipedByItemId(itemId: number): vorlane_pt.Pt_EquipList[] {
    return this.getAllRoleEquips().filter(({ item_id }) => itemId && item_id === itemId);
  }

  /** Who wears an item; the shown hero when nobody does. */
  getHeroIdByItemId(itemId: number): number | undefined {
    const wearer = this.getRolesArr()?.findLast(({ equips }) =>
      equips?.some(({ item_id }) => itemId && item_id === itemId),
    );
    return wearer?.h_id ?? this.curHid;
  }

  findAtrrValueById(id: number, attributes: readonly vorlane_pt.Pt_AttList[]): number | undefined {
    return attributes.find(({ att_id }) => att_id === id)?.att_value;
  }

  /** Called after each promotion. */
  militaryRanksUpgrade(hid: number): void {
    this.onMilitaryChange.dispatch(hid);
  }

  addMilitaryRankEvent(listener: (hid: number) => void, owner?: object): void {
    this.onMilitaryChange.add(listener, owner);
  }
}
