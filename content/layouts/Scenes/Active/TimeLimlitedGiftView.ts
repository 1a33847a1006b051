import {
  caption,
  closeHint,
  color,
  cover,
  grid,
  heading,
  image,
  modelBox,
  popup,
  primaryButton,
  ui,
  view,
} from '../../kit';

/** What somebody has put aside for the player, until tonight. */
export default view([
  cover('UImask'),
  popup('', { width: 654, height: 892 }, [
    image('', 'uiRes/active/garage.jpg', { left: 2, top: 24, touchable: false }),
    heading('title', '', { centerX: 0, top: 38, fontSize: 30, color: color.gold }),
    image('gift_crate', 'uiRes/shop/vip_crate.png', { centerX: 0, top: 238, width: 285, height: 264 }),
    modelBox(
      'hero_show_box',
      'gift_texture',
      { centerX: 0, top: 130, width: 600, height: 400, hit: 'area' },
      { size: 900 },
    ),
    grid('list_page', 'Scenes/Active/TimeLimlitedGiftViewItem.scene', {
      centerX: 0,
      top: 556,
      width: 41,
      height: 41,
      repeatY: 1,
      gapX: 0,
    }),
    image('', ui.pill, { left: 32, right: 32, top: 612, height: 122 }),
    grid('list_reward', 'Scenes/Active/TimeLimlitedGiftRewardItem.scene', {
      centerX: 0,
      top: 625,
      width: 510,
      height: 96,
      repeatY: 1,
      gapX: 0,
    }),
    primaryButton('btn_upgrade', '', {
      centerX: 0,
      bottom: 40,
      width: 330,
      height: 88,
      labelStyle: { fontSize: 36 },
    }),
    caption('', '测试服，不会扣款', { centerX: 0, bottom: 10 }),
    closeHint(),
  ]),
]);
