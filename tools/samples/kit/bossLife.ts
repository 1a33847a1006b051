import { Image, type Node, set } from '#engine';
import { loadPictures, show } from './show';

interface BossLife {
  readonly model: string;
  readonly name: string;
  /** Bars that are left, the present one included. */
  readonly bars: number;
  /** What is left of the present bar over the next. */
  readonly left: number;
  readonly top: number;
}

/** The life of a boss over a fight. */
export async function bossLife({ model, name, bars, left, top }: BossLife): Promise<Node> {
  const skins = ['uiRes/common1/blood_blue.png', 'uiRes/common1/blood_red.png'];
  await loadPictures(skins);
  const view = await show('Scenes/BossCommon/BossHpView.scene', {
    bossHpBox: { bottom: null, top },
    icon: `uiRes/headicon/head_${model}.png`,
    lab_lv_and_name: name,
    lab_max: `x${bars}`,
    hpBar: { bar: { skin: skins[0] } },
  });
  const bar = new Image();
  set(bar, { skin: skins[1], grid: '6,4,6,4', width: 528 * left, height: 26 });
  view.findDeep('hpBar')?.addChild(bar);
  return view;
}
