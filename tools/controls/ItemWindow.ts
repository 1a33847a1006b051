import { backOut, stage, tween } from '#engine';
import { ItemWindowLayout } from '#layouts/Dev/ItemWindow';
import { color, rarity } from '../../content/art/palette';
import { frames } from './samples';

const attributes = [
  { name: '攻击', value: '1,842' },
  { name: '命中', value: '320' },
  { name: '暴击', value: '4.5%' },
  { name: '攻击速度', value: { text: '+8%', color: color.gain } },
];

/** What a tap on an item opens; closes by its buttons or a tap beside it. */
export class ItemWindow extends ItemWindowLayout {
  constructor() {
    super();
    this.txt_name.text = '裂锋长刀';
    this.txt_kind.text = '武器 · 穿戴等级 40';
    this.txt_story.text = '旧城兵工厂的最后一批军刀，刃口仍带着静电。';
    this.list_attribute.fill(attributes);
    for (const node of [this.UImask, this.btn_close, this.btn_melt, this.btn_wear]) {
      node.on('click', this.remove, this);
    }
  }

  show(item: { readonly frame: string | undefined; readonly skin: string }): void {
    this.item.data = { ...item, num: '' };
    this.txt_name.color = rarity[frames.indexOf(item.frame ?? '')] ?? color.value;
    stage.addChild(this);
    this.main_box.scaleX = this.main_box.scaleY = 0.8;
    this.main_box.alpha = 0.3;
    tween.to(this.main_box, { scaleX: 1, scaleY: 1, alpha: 1 }, 200, { ease: backOut, coverBefore: true });
  }
}
