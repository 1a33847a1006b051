import { UIViewOpenID } from '#src/Const/UIViewOpenID';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { firstRow, forgeLadder } from './forgeLadder';

/** Button of the main screen that leads to the forge. */
const forgeButton = 400;

/** Places that are never strengthened: pets and armour grow in other ways. */
const others = [1, 7];

/** How far the places of heroes are strengthened, and where more can be done now. */
export class ForgeModule implements AppModule {
  static readonly _name = 'forge';
  /** Carries the hero whose places were told anew. */
  readonly changed = new Signal<number>('forge_changed');
  /** For each hero the rows of his places, by place. */
  private readonly rows = new Map<number, Map<number, number>>();

  afterStart(): void {
    onceOpen(UIViewOpenID.FORGE, this.onActivate, this);
  }

  /** Asks how far a hero's places are strengthened. */
  send_EquipList(hid: number): Promise<Answer<unknown>> {
    return ask(10060007, { hid }, ({ pos_strong }) => {
      this.rows.set(hid, new Map(pos_strong.map(({ pos, strong_id }) => [pos, strong_id])));
      this.changed.dispatch(hid);
    });
  }

  /** The same, once for each hero. */
  async know(hid: number): Promise<void> {
    if (!this.rows.has(hid)) explain(await this.send_EquipList(hid));
  }

  /** Strengthens a place of a hero by one level. */
  async send_StrongSlot(pos: number, hid: number): Promise<Answer<unknown>> {
    const answer = await ask(10060008, { hid, pos });
    if (!answer.ok) return answer;
    const { strong_id } = answer.data;
    this.rows.get(hid)?.set(pos, strong_id);
    m.role_m.setRoleSlotForgeLevel(hid, pos, strong_id);
    this.changed.dispatch(hid);
    void m.equip_m.loadPanel(hid);
    return answer;
  }

  /** Row of a place, whatever the hero wears there. */
  getStrongId(hid: number, pos: number): number {
    return this.rows.get(hid)?.get(pos) ?? firstRow(m.st, pos);
  }

  /** Places with gear that can be strengthened at all. */
  wornPlaces(hid: number): number[] {
    const worn = m.role_m.getRoleEquipById(hid)?.map(({ pos }) => pos) ?? [];
    return worn.filter((pos) => !others.includes(pos)).sort((a, b) => a - b);
  }

  /** Whether the hero's level and the material allow another level for a place. */
  soltIsCanForge(hid: number, pos: number): boolean {
    const { now, next, price } = forgeLadder.at(m.st, this.getStrongId(hid, pos));
    const grade = m.role_m.getRoleGrade(hid) ?? 0;
    return next !== undefined && price.length > 0 && grade >= (now?.level_limit ?? 0) && canPay(price);
  }

  /** Whether a hero can have something strengthened now; without one, whether anybody can. */
  displayRedDot(hid?: number): boolean {
    const heroes = hid === undefined ? (m.role_m.getAllHeroids() ?? []) : [hid];
    return heroes.some(
      (hero) => this.rows.has(hero) && this.wornPlaces(hero).some((pos) => this.soltIsCanForge(hero, pos)),
    );
  }

  showPanel(): Promise<void> {
    return m.forge_m.showModule();
  }

  private onActivate(): void {
    m.forge_m.addTab();
    watchDot(
      forgeButton,
      this.changed,
      m.equip_m.equip_change,
      m.bag_m.item_num_change,
      m.role_m.onRoleUpGrade,
    );
    const knowAll = (heroes: readonly number[]): void => heroes.forEach((hid) => void this.know(hid));
    m.role_m.onRoleAdd.add(knowAll);
    knowAll(m.role_m.getAllHeroids() ?? []);
  }
}

declare global {
  interface Registry {
    forge: ForgeModule;
  }
}
