import type { vorlane_pt } from '#messages';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { getESCombinAllAttr } from '../Common/goods/energyStones';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { addTab } from '../CommonBg/addTab';
import { fitsHole, holePrice, levelPrice, stoneRow } from './stoneRules';
import { EnergyStoneBagView } from './UI/EnergyStoneBagView';
import { EnergyStoneInsertView } from './UI/EnergyStoneInsertView';
import { EnergyStoneIntensifyView } from './UI/EnergyStoneIntensifyView';
import { EnergyStoneUnlockView } from './UI/EnergyStoneUnlockView';
import { stonePictures } from './UI/stoneRecord';

/** The window of the energy stones. */
export const ETabEnergyStoneType = 'EnergyStone';

const viewId = 392011;
const mainButton = 403;

type Wearer = vorlane_pt.Pt_role_energy_stone;
type Hole = vorlane_pt.Pt_embed_stone;

/** Energy stones: a bag of their own, and ten holes in which each hero wears them. */
export class EnergyStoneModule implements AppModule {
  static readonly _name = 'energystone_m';
  readonly bag = new Held(10400001, {});
  readonly equip = new Held(10400007, {});
  /** Stones of the bag were broken down. */
  readonly decomposed = new Signal('decomposed');

  get bagData(): vorlane_pt.Sc_10400001 | undefined {
    return this.bag.value;
  }

  get equipData(): vorlane_pt.Sc_10400007 | undefined {
    return this.equip.value;
  }

  start(): void {}

  afterStart(): void {
    const icon = (name: string): string => `uiRes/main-view/icon_sys_${name}.png`;
    addTab(ETabEnergyStoneType, EnergyStoneInsertView, '能量石吸收', icon('jiyinzu'), {
      isShowDot: () => this.redDotInsert(),
    });
    addTab(ETabEnergyStoneType, EnergyStoneUnlockView, '能量石解锁', icon('jiyinzujiesuo'), {
      isShowDot: () => this.redDotUnlock(),
    });
    addTab(ETabEnergyStoneType, EnergyStoneIntensifyView, '能量石强化', icon('jiyinzuqianghua'), {
      isShowDot: () => this.redDotIntensify(),
    });
    addTab(ETabEnergyStoneType, EnergyStoneBagView, '能量石背包', icon('beibao'));
    onceOpen(viewId, this.onEnergyStoneOpen, this);
  }

  getESInfoById(id: number) {
    return stoneRow(m.st, id) ?? null;
  }

  getESCombinationById(id: number) {
    return m.st.table.cfg_energystoneConbination.rows.get(String(id)) ?? null;
  }

  getESCombinAllAttr(set: number) {
    return getESCombinAllAttr(set);
  }

  /** What a hero has in his holes. */
  getEnergyEquipDataByHid(hid: number): Wearer | null {
    return this.equipData?.energy_list.find(({ hero_id }) => hero_id === hid) ?? null;
  }

  /** The stones of a hero that belong to the set of one of them. */
  getEnergyCombinBySelect(item: number, hid: number): number[] {
    const set = this.getESCombinationById(this.getESInfoById(item)?.conbination_property ?? 0);
    const worn = this.getEnergyEquipDataByHid(hid)?.stone_list ?? [];
    return worn.map(({ item_id }) => item_id).filter((id) => set?.energystone_id.includes(id));
  }

  /** The stones of the bag that may go into a hole of a hero. */
  stonesFor(hid: number, hole: number): vorlane_pt.Pt_energy_stone[] {
    const worn = this.getEnergyEquipDataByHid(hid)?.stone_list ?? [];
    const fits = fitsHole(m.st, worn, hole);
    return this.bagData?.stone_list.filter(({ item_id }) => fits(item_id)) ?? [];
  }

  /** Fetches what heroes wear and the bag, and runs the callback once both are there. */
  async reqEquip(callback?: () => unknown): Promise<void> {
    const answers = await Promise.all(this.load());
    const failed = answers.find(({ ok }) => !ok);
    if (failed) explain(failed);
    else await callback?.();
  }

  /** Asks for both, for a page that shows at once. */
  load(): Promise<Answer<unknown>>[] {
    return [this.equip.load(), this.bag.load()];
  }

  showEnergyStoneInsertView(): Promise<void> {
    return this.showPage(EnergyStoneInsertView._name);
  }

  /** Shows a page of the window. */
  showPage(key: string): Promise<void> {
    return m.common_tab.showETabViewByType(ETabEnergyStoneType, key);
  }

  redDotEnergy(): boolean {
    return this.redDotInsert() || this.redDotIntensify() || this.redDotUnlock();
  }

  /** Whether the bag has a stone that a free hole takes: of one hero, or of any. */
  redDotInsert(hid?: number): boolean {
    return this.wearers(hid).some(({ hero_id, stone_list }) =>
      stone_list.some(({ id, hole_id }) => id === 0 && this.stonesFor(hero_id, hole_id).length > 0),
    );
  }

  /** Whether a hole can be strengthened. */
  redDotIntensify(hid?: number): boolean {
    return this.wearers(hid).some(({ stone_list }) => stone_list.some((hole) => this.canStrengthen(hole)));
  }

  canStrengthen(hole: Hole): boolean {
    return canPay(levelPrice(m.st, hole));
  }

  /** Whether one more hole can be opened. */
  redDotUnlock(hid?: number): boolean {
    return this.wearers(hid).some(({ stone_list }) => canPay(holePrice(m.st, stone_list.length)));
  }

  /** Hears from now on what comes into the bag. */
  onGetEnergy(): void {
    hear(10400001, (bag) => this.bag.set(bag));
  }

  private wearers(hid?: number): readonly Wearer[] {
    const all = this.equipData?.energy_list ?? [];
    return hid === undefined ? all : all.filter(({ hero_id }) => hero_id === hid);
  }

  private onEnergyStoneOpen(): void {
    // the bag of items changes all the time: whoever opens the window sees what it allows
    watchDot(mainButton, this.bag.changed, this.equip.changed);
    void this.reqEquip();
    m.role_m.onRoleAdd.add(() => void this.equip.load());
    this.onGetEnergy();
    // stones show among all kinds of goods from now on
    void m.resMgr.load(stonePictures);
  }
}

declare global {
  interface Registry {
    energystone_m: EnergyStoneModule;
  }
}
