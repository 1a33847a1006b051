import { Label } from '#engine';
import { EnergyStoneDecomViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneDecomView';
import { General } from '#src/Const/General';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { Picker } from '../../Common/pages/Picker';
import { PopupView } from '../../Common/pages/PopupView';
import { EnergyStoneModel } from '../EnergyStoneModel';
import { padded, type Stone, stonePictures, stoneRecord } from './stoneRecord';

/** Stones that can be chosen at once. */
const most = 90;

/** Breaks stones down, and says which new ones never come into the bag. */
export class EnergyStoneDecomView extends PopupView<EnergyStoneDecomViewLayout> {
  static readonly _name = 'EnergyStoneDecomView';
  static readonly layout = EnergyStoneDecomViewLayout;
  static readonly ress = [stonePictures];
  protected override readonly follows = [m.energystone_m.bag.changed];
  private readonly picker = new Picker<Stone>({
    owned: () => (m.energystone_m.bagData?.stone_list ?? []).slice(0, most),
    fits: () => true,
    room: most,
  });
  /** Something was chosen or given up since the list came. */
  private isTouched = false;
  /** Quality up to which new stones are broken down. */
  private rare = 1;
  /** The last answer says what the server breaks down by itself. */
  private readonly told = new Latest();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list, check_auto, btn_sign, vbox_parent, btn_decom, btn_cannel } = this.ui;
    list.pointerHandler = ({ kind }, index) => {
      const stone = this.picker.things[index];
      if (kind !== 'click' || !stone) return;
      this.picker.toggle(stone.id);
      this.isTouched = true;
      this.redraw();
    };
    btn_decom.on('click', () => this.press(btn_decom, () => this.decompose()), this);
    btn_cannel.on('click', this.onHide, this);
    check_auto.on('change', () => this.setAuto(this.rare), this);
    btn_sign.on('click', () => this.showQualities(true), this);
    vbox_parent.on('click', () => this.showQualities(false), this);
    for (const [i, choice] of this.choices.entries()) choice.on('click', () => this.choose(i + 1), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.showQualities(false);
    this.refreshView();
  }

  /** Begins anew with what is in the bag. */
  refreshView(): void {
    this.picker.clear();
    this.isTouched = false;
    this.ui.list.scrollBar.value = 0;
    this.showAuto();
  }

  protected override async load(): Promise<Answer<unknown>> {
    const matters = this.told.begin();
    const answer = await m.energystone_m.bag.load();
    if (matters()) this.showAuto();
    return answer;
  }

  protected override draw(): void {
    const { ui, picker, isTouched } = this;
    const chosen = new Set(picker.chosen);
    ui.list.fill(
      padded(picker.things, most).map((stone) => ({
        ...stoneRecord(stone),
        img_select: stone !== undefined && chosen.has(stone),
      })),
    );
    const room = m.st.generalCfg(General.stones) ?? 0;
    ui.select_num.text = isTouched ? `${chosen.size} / ${most}` : `0/${room}`;
    const remains = [...chosen].flatMap(({ item_id }) => {
      const [first] = m.energystone_m.getESInfoById(item_id)?.resolve_item ?? [];
      return first ? [first] : [];
    });
    ui.shards.visible = isTouched;
    ui.shard_icon.skin = m.st.GetItemHeadIcon(remains[0]?.[0]);
    ui.shard_num.text = String(remains.reduce((sum, [, amount]) => sum + amount, 0));
    ui.select_sign.text = this.textOf(this.rare);
  }

  /** What can be tapped for each quality, from the first on. */
  private get choices() {
    const { box1, box2, box3, box4 } = this.ui;
    return [box4, box3, box2, box1];
  }

  private textOf(rare: number): string {
    const sign = this.choices[rare - 1]?.getChildByName('sign');
    return sign instanceof Label ? sign.text : '';
  }

  private showQualities(isOpen: boolean): void {
    this.ui.vbox_parent.visible = isOpen;
  }

  private choose(rare: number): void {
    if (rare !== this.rare) this.setAuto(rare);
    this.rare = rare;
    this.showQualities(false);
    this.redraw();
  }

  /** Shows what the server would break down as it was last told, whatever was tapped. */
  private showAuto(): void {
    const { rare = 0, auto_decompose = false } = m.energystone_m.bagData ?? {};
    this.rare = this.choices[rare - 1] ? rare : 1;
    this.ui.check_auto.selected = auto_decompose;
    this.redraw();
  }

  private async setAuto(rare: number): Promise<void> {
    const matters = this.told.begin();
    const answer = await EnergyStoneModel.reqAuto(this.ui.check_auto.selected, rare);
    if (matters()) this.showAuto();
    if (!answer.ok) this.refused(answer);
  }

  private async decompose(): Promise<Answer<unknown> | undefined> {
    const ids = this.picker.chosen.map(({ id }) => id);
    if (ids.length === 0) {
      refuse('没有选中能量石');
      return undefined;
    }
    const answer = await EnergyStoneModel.reqDecom(ids);
    if (answer.ok && this.isShow()) this.refreshView();
    return answer;
  }
}
