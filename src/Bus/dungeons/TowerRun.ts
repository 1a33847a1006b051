import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { askTwice } from '#src/Torv/TorvCore/Net/askTwice';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IT_instanceTower } from '#tables';

type Report = vorlane_pt.Pt_war_command;

/** Where a climb stands, as replies tell it. */
type Battle = Pick<
  vorlane_pt.Sc_10190003,
  'instance_id' | 'jump' | 'sur_winray' | 'top_instance_id' | 'diamond_inspire' | 'gold_inspire'
>;

const nowhere: Battle = {
  instance_id: 0,
  jump: 0,
  sur_winray: 0,
  top_instance_id: 0,
  diamond_inspire: 0,
  gold_inspire: 0,
};

/** `lv_type` of an ordinary floor; that of the rewards has the next one. */
const ordinary = 1;

/** A climb: the floor that is fought for, what it has brought, and what can be asked of the server meanwhile. */
export class TowerRun {
  readonly changed = new Signal('changed');
  battle: Battle = nowhere;
  /** The server has ended the climb. */
  isOver = false;
  /** The server holds a climb open: going on with it costs nothing. */
  isOpen = false;
  /** What the floor's fight looks like, until it is settled. */
  battleCommand: Report | undefined;
  /** What the climb has brought beside experience, once it is over. */
  spoils: readonly vorlane_pt.Pt_BaseGoods[] = [];
  /** Experience: what the server has paid, with what has fallen since. */
  private total_exp = 0;
  private paid = 0;
  /** Entries that the climb has taken: it pays as often. */
  several = 1;

  get row(): IT_instanceTower | undefined {
    return rowOf(this.battle.instance_id);
  }

  /** The best floor so far. */
  get topFloor(): number {
    return rowOf(this.battle.top_instance_id)?.instance_lv ?? 0;
  }

  get isNormalPass(): boolean {
    return (this.row?.lv_type ?? ordinary) <= ordinary;
  }

  /** The climb has just begun. */
  get isFirstFloor(): boolean {
    return this.row?.instance_lv === Math.max(1, this.battle.jump);
  }

  /** Floors behind the squad. */
  get passNum(): number {
    return Math.max(0, (this.row?.instance_lv ?? 1) - 1);
  }

  get inspireNum(): number {
    return this.battle.diamond_inspire + this.battle.gold_inspire;
  }

  /** The experience in short: "9999", "1.2万", "1.23亿". */
  get exp(): string {
    const power = Math.floor((String(this.total_exp).length - 1) / 4);
    if (power < 1) return String(this.total_exp);
    const unit = m.st.getLanguage(power > 1 ? Language.COM_BILLION : Language.COM_MILLION);
    return (this.total_exp / 10_000 ** power).toFixed(power) + unit;
  }

  /** Counts what has fallen, as the server will. */
  addExp(amount: number): void {
    this.total_exp += amount * this.several;
  }

  /** Leaves the fight for the present floor: what has fallen there doesn't count. */
  turnBack(): void {
    this.total_exp = this.paid;
    this.battleCommand = undefined;
  }

  /** Begins a climb, or goes on with the open one. `several` is how many entries it takes. */
  async enter(tier: number, several = 1): Promise<Answer<unknown>> {
    const answer = await askTwice(10190003, { instance_tier: tier, is_open_vip_challage: several > 1 });
    if (!answer.ok) return answer;
    this.several = answer.data.several || 1;
    this.isOver = false;
    this.isOpen = true;
    this.battleCommand = undefined;
    this.spoils = [];
    this.take(answer.data);
    this.pay(answer.data.total_exp);
    return answer;
  }

  /** Has the present floor fought out; the same comes out again while it isn't settled. */
  async fight(): Promise<Answer<unknown>> {
    const floor = { instance_id: this.battle.instance_id };
    if (!this.isNormalPass) return this.keep(await askTwice(10190007, floor));
    const answer = await askTwice(10190004, floor);
    if (answer.ok) this.take(answer.data);
    return this.keep(answer);
  }

  /** Learns what the floor has brought, and which one is next. */
  async settle(): Promise<Answer<unknown>> {
    const floor = { instance_id: this.battle.instance_id };
    const answer = await (this.isNormalPass ? askTwice(10190005, floor) : askTwice(10190008, floor));
    this.isOver ||= !this.isNormalPass;
    if (!answer.ok) return answer;
    const { next_instance_id, total_exp, base_goods_list } = answer.data;
    this.pay(total_exp);
    this.gain(base_goods_list);
    this.battleCommand = undefined;
    if (next_instance_id) this.take({ ...this.battle, instance_id: next_instance_id });
    else this.isOver = true;
    return answer;
  }

  /** `kind` 1 for diamonds, 2 for gold. */
  async inspire(kind: number): Promise<Answer<unknown>> {
    const answer = await ask(10190009, { inspire_type: kind });
    if (answer.ok) this.take({ ...this.battle, ...answer.data });
    return answer;
  }

  /** Tells the server that the climb is over. */
  async exit(): Promise<void> {
    this.isOpen = false;
    const answer = await ask(10190012, { id: 1 });
    if (answer.ok) this.gain(answer.data.base_goods_list);
  }

  /** Who has reached the top has learnt it before he leaves. */
  private gain(goods: readonly vorlane_pt.Pt_BaseGoods[]): void {
    if (goods.length === 0) return;
    this.spoils = goods;
    this.changed.dispatch();
  }

  private keep(answer: Answer<{ readonly war_command: Report | null }>): Answer<unknown> {
    if (answer.ok) this.battleCommand = answer.data.war_command ?? undefined;
    return answer;
  }

  private take({
    instance_id,
    jump,
    sur_winray,
    top_instance_id,
    diamond_inspire,
    gold_inspire,
  }: Battle): void {
    this.battle = { instance_id, jump, sur_winray, top_instance_id, diamond_inspire, gold_inspire };
    this.changed.dispatch();
  }

  private pay(total: number): void {
    this.total_exp = this.paid = total;
  }
}

const rowOf = (floor: number): IT_instanceTower | undefined =>
  m.st.table.cfg_instanceTower.rows.get(String(floor));
