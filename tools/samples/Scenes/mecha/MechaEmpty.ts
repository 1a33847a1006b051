import type { Node } from '#engine';
import armour from './MechaMainView';

const way = (text: string) => `前往<span style="color:#2ce309">${text}</span>`;

/** This hero has no armour yet; the bag holds one. */
export default (): Promise<Node> =>
  armour(
    {
      box_normal: false,
      box_null: true,
      red: true,
      lab_name: '尚未穿戴机甲',
      desc: '旧炮艇的蒙皮改的。替你挡一点，也替你还一点。',
      shop: way('道具商店'),
      gather: way('合成'),
      btn_purify: { skin: 'uiRes/common2/ty_btn_gray_small.png' },
    },
    '',
  );
