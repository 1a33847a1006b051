import { NatureEqpLayout } from '#layouts/Scenes/Nature/NatureEqp';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { inPanel } from '../../Common/growth/inPanel';
import type { Attributes } from '../../Common/growth/Ladder';
import { PopupView } from '../../Common/pages/PopupView';
import { TalentAct } from '../NatureModel';

/** Kind of item that talents take. */
const talentGem = 15;

const labels: Readonly<Partial<Record<TalentAct, string>>> = {
  [TalentAct.takeOut]: '卸下',
  [TalentAct.putIn]: '选择',
  [TalentAct.exchange]: '替换',
};

/** The gem in the chosen talent, and those of the bag that could be in it. */
export class GemDialog extends PopupView<NatureEqpLayout> {
  static readonly _name = 'NatureEqp';
  static readonly layout = NatureEqpLayout;
  protected override readonly follows = [m.bag_m.item_num_change, m.nature_m.model.talents.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.eqp_list.pointerHandler = ({ kind, target }, index) => {
      const gem = this.gems[index];
      if (kind !== 'click' || target.name !== 'btnChoose' || !gem) return;
      void this.press(target, async () => {
        const answer = await m.nature_m.model.learnNature(gem.act, gem.id);
        if (answer.ok) this.onHide();
        return answer;
      });
    };
  }

  protected override draw(): void {
    const { gems } = this;
    const { selectHero, selectData } = m.nature_m.model;
    const worn = gainsOf(selectData?.gemstone_id);
    this.ui.eqp_list.fill(
      gems.map(({ item, act }) => {
        const { name = '', src = '', rare = 0 } = m.st.GetItemData(item) ?? {};
        const gains = gainsOf(item);
        return {
          cell: { frame: rareFrameSrc[rare] ?? '', skin: src },
          _name: name,
          gain: gains.map(([id, value]) => textOf(id, value)).join(' '),
          in_panel: act === TalentAct.takeOut ? '' : inPanel(selectHero, worn, gains),
          _pace: act === TalentAct.takeOut ? '装备中' : '背包中',
          btnChoose: { label: labels[act] ?? '' },
        };
      }),
    );
    this.ui.nothing.visible = gems.length === 0;
  }

  /** What can be chosen: an item in the talent, or a stack of the bag. */
  private get gems() {
    const worn = m.nature_m.model.selectData?.gemstone_id ?? 0;
    const act = worn ? TalentAct.exchange : TalentAct.putIn;
    const stacks = (m.bag_m.getAllBagGoodsId() ?? []).flatMap((uid) => m.bag_m.getBagItemById(uid) ?? []);
    return [
      ...(worn ? [{ item: worn, id: worn, act: TalentAct.takeOut }] : []),
      ...stacks
        .filter(({ base_id }) => m.st.GetItemData(base_id)?.type === talentGem)
        .map(({ base_id, id }) => ({ item: base_id, id, act })),
    ];
  }
}

const gainsOf = (gem?: number): Attributes => m.st.getTalentStones().get(String(gem))?.attributes ?? [];

function textOf(id: number, value: number): string {
  const { name, val = '' } = returnAttrValItem(id, value);
  return `${name}+${val}`;
}
