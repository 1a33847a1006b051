import { PrayStorageViewLayout } from '#layouts/Scenes/Pray/PrayStorageView';
import { BagPopType } from '#src/Const/BagPopType';
import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';
import { isBagFull } from '../../Common/goods/isBagFull';
import type { Place } from './GoodsUIView';
import { StoreUIView } from './StoreUIView';

/** What the wishing machine has given. */
export class PrayStorageUIView extends StoreUIView<PrayStorageViewLayout> {
  static readonly _name = 'PrayStorageUIView';
  static readonly layout = PrayStorageViewLayout;
  protected override readonly kind = BagPopType.prayStoragePop;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { getAllBtn, page_radio } = this.ui;
    if (this.grid) this.grid.dots = page_radio;
    getAllBtn.on('click', () => this.press(getAllBtn, () => this.getAllAward()), this);
  }

  protected override draw(): void {
    super.draw();
    this.ui.getRedDot.visible = m.pray_m.showPrayStorageDot();
  }

  protected override get order() {
    return m.bag_m.getAllPrayStorageGoodsId();
  }

  protected override get place(): Place {
    const { bag_m } = m;
    const goods = (this.order ?? []).flatMap((id) => bag_m.getPrayStorageItemById(id) ?? []);
    return { goods, room: bag_m._PrayStorageUpperLimit };
  }

  private async getAllAward() {
    const { pray_m } = m;
    if (!pray_m.showPrayStorageDot()) {
      Toast.Show(m.st.getLanguage(Language.PRAY_HAS_GET_ALL));
      return undefined;
    }
    const answer = await pray_m.sendPrayStorageAll();
    // tells why some of it has stayed
    if (answer.ok && pray_m.showPrayStorageDot()) isBagFull();
    return answer;
  }
}
