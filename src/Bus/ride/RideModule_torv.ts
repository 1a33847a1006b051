import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_rideRefit } from '#tables';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { closeWindows } from '../Common/pages/closeWindows';
import { canPay } from '../Common/prices/purse';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { parts, refitId } from './ladders';
import { RideModel } from './RideModel';
import { RideActiveView } from './view/RideActiveView';
import { RideMainView } from './view/RideMainView';
import { RideMasterTabView } from './view/RideMasterTabView';
import { RideRefitTabView } from './view/RideRefitTabView';

const mainButton = 406;
/** Functions that open the three pages. */
const functions = { garage: 381501, driving: 381502, refits: 381503 };

const iconOf = (name: string): string => `uiRes/common-tabs-icon/icon_sys_${name}.png`;

/** Mounts: who has which, how well the squad drives, and what each hero has refitted. */
export class RideModule implements AppModule {
  static readonly _name = 'ride_m';
  readonly model = new RideModel();

  start(): void {}

  afterStart(): void {
    onceOpen(UIViewOpenID.RIDE_MAIN, this.openGarage, this);
    onceOpen(UIViewOpenID.RIDE_MASTER, this.openDriving, this);
    onceOpen(UIViewOpenID.RIDE_REFIT, this.openRefits, this);
    m.gEventMgr.on('ride_activate', () => void this.model.rides.load());
  }

  /** How many mounts are activated. */
  get ActiveRideNum(): number {
    return this.model.rides.known()?.ride_msg.length ?? 0;
  }

  isActivated(mount: number): boolean {
    return this.model.rides.known()?.ride_msg.some(({ ride_id }) => ride_id === mount) ?? false;
  }

  /** The row of `cfg_rideLv` that the player has reached. */
  get RideLv(): number {
    return this.model.rides.known()?.ride_lv ?? 0;
  }

  /** Whether driving can be raised, and the level after it is within reach too. */
  get RideMasterRedDot(): boolean {
    const next = m.st.getRideMasterItem(this.RideLv + 1);
    return next !== undefined && canPay(next.item_cost) && this.ActiveRideNum >= next.num_limit;
  }

  /** Whether some hero has a part that can be refitted. */
  get RideRefitRedDot(): boolean {
    if (!m.YMain.isOpen(functions.refits)) return false;
    const heroes = this.model.refits.known()?.hero_ride ?? [];
    return heroes.some(({ refit_msg }) => refit_msg.some(({ refit_id }) => this.isCanRefit(refit_id)));
  }

  /** Opens the page that has something to do. */
  async showRideMainView(): Promise<void> {
    const { garage, driving, refits } = functions;
    if (this.RideMasterRedDot && m.YMain.isOpen(driving)) await this.showRideMasterView();
    else if (this.RideRefitRedDot && m.YMain.isOpen(refits)) await this.showRideRefitView();
    else if (m.YMain.isOpen(garage)) await this.showGarage();
    else Toast.Show('功能未开启');
  }

  showRideMasterView(): Promise<void> {
    return showPage(RideMasterTabView._name);
  }

  showRideRefitView(): Promise<void> {
    return showPage(RideRefitTabView._name);
  }

  showMainCityRideDot(): boolean {
    return this.RideMasterRedDot || this.RideRefitRedDot;
  }

  showRefitDot(): boolean {
    return this.RideRefitRedDot;
  }

  /** Presents a mount whose key has just been used. */
  showActivated(ride_id: number): Promise<void> {
    return openWith(RideActiveView, ride_id);
  }

  /** Leads from a new mount to the others, wherever the player was; before the garage opens he stays there. */
  async leadToGarage(): Promise<void> {
    if (!m.YMain.isOpen(functions.garage)) return;
    closeWindows();
    await this.showGarage();
  }

  /** The row on which a hero's part stands, from 1 on; undefined before the refits are known. */
  refitOf(hid: number, part: number): IT_rideRefit | undefined {
    const hero = this.model.refits.known()?.hero_ride.find((one) => one.hid === hid);
    if (!hero) return undefined;
    const refit = hero.refit_msg.findLast((one) => one.part === part);
    return m.st.getRideRefitItem(refit?.refit_id ?? refitId(hero.hero_id, part, 0));
  }

  /** Whether the part before it is far enough for the next step of a part. */
  isPreviousReady(hid: number, { part_id, previous_lv_limit }: IT_rideRefit): boolean {
    return (this.refitOf(hid, part_id - 1)?.lv ?? 0) >= previous_lv_limit;
  }

  /** Whether the next step of a part lacks nothing. */
  isPartReady(hid: number, part: number): boolean {
    const row = this.refitOf(hid, part);
    if (!row || !m.st.getRideRefitItem(row.ride_refit_lv + 1)) return false;
    return canPay(row.item_cost) && this.ActiveRideNum >= row.num_limit && this.isPreviousReady(hid, row);
  }

  /** Whether some part of a hero lacks nothing. */
  isHeroReady(hid: number): boolean {
    return parts.some((part) => this.isPartReady(hid, part));
  }

  /** Whether a part can leave its row, and could pay for the one after it too. */
  private isCanRefit(refit_id: number): boolean {
    const [now, next] = [refit_id, refit_id + 1].map((id) => m.st.getRideRefitItem(id));
    if (!now || !next?.item_cost.length) return false;
    return this.ActiveRideNum >= Math.max(1, now.num_limit) && canPay(next.item_cost);
  }

  private showGarage(): Promise<void> {
    return showPage(RideMainView._name);
  }

  private openGarage(): void {
    addTab(TabViewType.Ride, RideMainView, '座驾', iconOf('zuojia'));
    const { rides, refits } = this.model;
    watchDot(mainButton, rides.changed, refits.changed, m.bag_m.item_num_change);
  }

  private openDriving(): void {
    const isShowDot = (): boolean => this.RideMasterRedDot;
    addTab(TabViewType.Ride, RideMasterTabView, '驾驶精通', iconOf('zuojiajingtong'), { isShowDot });
  }

  private openRefits(): void {
    const isShowDot = (): boolean => this.showRefitDot();
    addTab(TabViewType.Ride, RideRefitTabView, '座驾改装', iconOf('zuojiagaizhuang'), { isShowDot });
  }
}

const showPage = (key: string): Promise<void> => m.common_tab.showETabViewByType(TabViewType.Ride, key);

declare global {
  interface Registry {
    ride_m: RideModule;
  }
}
