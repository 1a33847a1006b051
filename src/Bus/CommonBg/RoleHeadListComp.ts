import { type Node, type Point, set } from '#engine';
import { RoleHeadListViewLayout } from '#layouts/Scenes/common/RoleHeadListView';
import { ResConfig } from '#src/Config/ResConfig';

/** What one place of the row shows: a hero, a padlock, or the way to the next hero. */
export interface RoleHeadEntry {
  /** The hero's own id; null for a place without one. */
  readonly id: number | null;
  readonly role_id: number | null;
  /** Level within the rank. */
  readonly lv: string;
  /** Military rank; 0 has no badge. */
  readonly rank: number;
  readonly skin: string;
  readonly isLock: boolean;
}

/** Distances of the row to the edges of its page. */
export type HeadsLayout = Partial<Pick<Node, keyof typeof free>>;

/** A head was chosen, by the player or by code. */
export type OnClickHead = (hid: number, index: number) => void;
export type HeadDot = (hid: number) => boolean;

const free = { top: null, bottom: null, centerX: null, centerY: null, left: null, right: null };
const places = 5;
const { headicon, advanced } = ResConfig.engineUIRes.atlas;

/** The squad's heads, of which the player chooses the one that a page works on. Every page shows the same row. */
export class RoleHeadListComp {
  readonly default_skin = 'uiRes/headicon/head_icon.png';
  /** The marked hero. */
  curHid: number | null = null;
  private list: RoleHeadListViewLayout['role_list'] | null = null;
  private entries: readonly RoleHeadEntry[] = [];
  private onClickHead: OnClickHead | undefined;
  private isShowDot: HeadDot | undefined;
  private onGotoCreateRole: (() => void) | undefined;
  private loading: Promise<boolean> | null = null;

  /** Loads what the row needs, once; false when it can't be shown. */
  loadRes(): Promise<boolean> {
    this.loading ??= this.load();
    return this.loading;
  }

  /**
   * Moves the row into a page. Where it is already, the handlers stay. A free place leads to the next hero when he can
   * be had; with `add` also before.
   */
  init(parent: Node, onClick?: OnClickHead, isShowDot?: HeadDot, add?: () => void): void {
    const { list } = this;
    if (!list) {
      ELog.e('还没加载资源，请先调用loadRes接口加载资源');
      return;
    }
    if (list.parent !== parent) {
      this.onClickHead = onClick;
      this.isShowDot = isShowDot;
      this.onGotoCreateRole = add;
      parent.addChild(list);
      this.setLayout({ left: list.fromLayout('left'), bottom: list.fromLayout('bottom') });
    }
    list.visible = true;
    this.renderRoleList();
  }

  /** Shows the squad as it is now, and marks its first hero. */
  renderRoleList(): void {
    const heroes = m.role_m.getRolesArr();
    if (!heroes) return;
    const entries = heroes.map(({ h_id, role_id, grade }): RoleHeadEntry => {
      const { rank = 0, rank_lvl = '' } = m.st.GetRoleRankData(grade) ?? {};
      const skin = m.st.GetHeroHeadRes(role_id) ?? this.default_skin;
      return { id: h_id, role_id, lv: String(rank_lvl), rank, skin, isLock: false };
    });
    const isFree = Boolean(this.onGotoCreateRole) || m.role_m.canCreateNextRole;
    for (let place = heroes.length; place < places; place++) {
      const isLock = place > heroes.length || !isFree;
      entries.push({ id: null, role_id: null, lv: '', rank: 0, skin: '', isLock });
    }
    this.entries = entries;
    this.curHid = entries[0]?.id ?? null;
    this.draw();
  }

  /** Asks for the dots again. */
  refreshList(): void {
    if (this.list?.onStage) this.draw();
  }

  hide(): void {
    this.list?.remove();
  }

  setPos({ x, y }: Point): void {
    if (this.list) set(this.list, { ...free, x, y });
  }

  setLayout(layout: HeadsLayout): void {
    if (this.list) set(this.list, { ...free, ...layout });
  }

  /** Without an id the first hero is chosen. */
  selectRoleByHid(hid?: number | null): void {
    this.onRoleHeadSelect(typeof hid === 'number' ? this.entries.findIndex(({ id }) => id === hid) : 0);
  }

  onRoleHeadSelect(index: number): void {
    const entry = this.entries[index];
    if (!entry?.id) return;
    this.curHid = entry.id;
    // the other pages open with this hero, too
    m.role_m.set_Er_CurRoleId(entry.id, entry.role_id ?? 0);
    this.onClickHead?.(entry.id, index);
    this.draw();
  }

  private draw(): void {
    this.list?.fill(
      this.entries.map(({ id, lv, rank, skin, isLock }) => ({
        heroBox: id !== null && {
          skin,
          lv,
          rank_bg: rank ? m.st.getRankRes(rank) : '',
          dot: this.isShowDot?.(id) ?? false,
        },
        selectFrame: id !== null && id === this.curHid,
        lock: isLock,
        add: id === null && !isLock,
        ready: id === null && !isLock && m.role_m.canCreateNextRole,
      })),
    );
  }

  private async load(): Promise<boolean> {
    const { files } = RoleHeadListViewLayout;
    const missing: string[] = [];
    await m.resMgr.load([...files, headicon, advanced], undefined, undefined, (url) => missing.push(url));
    if (missing.some((url) => files.includes(url))) {
      this.loading = null;
      return false;
    }
    this.list = new RoleHeadListViewLayout().role_list;
    this.list.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.tap(index);
    };
    return true;
  }

  private tap(index: number): void {
    const entry = this.entries[index];
    if (entry?.id !== null || entry.isLock) {
      this.onRoleHeadSelect(index);
      return;
    }
    this.onGotoCreateRole?.();
    void m.role_m.createNextRole();
  }
}
