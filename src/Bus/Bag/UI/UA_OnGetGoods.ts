import { tween } from '#engine';
import { GetGoodsViewLayout } from '#layouts/Scenes/Bag/GetGoodsView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showTipsBoxDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { itemThing } from '../../Common/goods/things';

const { atlas } = ResConfig.engineUIRes;
/** More kinds at once would only flicker by. */
const most = 6;

/** Lets what has come into the bag rise and fade. */
export class UA_OnGetGoods extends UIPanel<GetGoodsViewLayout> {
  static readonly _name = 'UA_OnGetGoods';
  static readonly layout = GetGoodsViewLayout;
  static readonly ress = [atlas.goods, atlas.headicon];
  override layerType = LayerType.EffectLayer;

  override onUpdateUI(items: ReadonlySet<number>): void {
    const { goods } = this.ui;
    const things = [...items].slice(0, most).flatMap((id) => itemThing([id]));
    goods.repeatX = things.length;
    goods.fill(things.map(({ frame, skin }) => ({ frame, skin })));
    tween.stop(goods);
    goods.bottom = goods.fromLayout('bottom') ?? 0;
    showTipsBoxDownToUp(goods, () => this.onHide());
  }
}
