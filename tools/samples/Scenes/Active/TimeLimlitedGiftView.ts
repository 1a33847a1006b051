import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { show } from '../../kit/show';
import { thing } from '../../kit/things';
import page from '../Corps/CorpsView';

const gift = (icon: string, rare: number, count: number) => {
  const { frame, skin } = thing(icon, rare);
  return { frame, skin, num: count > 1 ? `x${count}` : '' };
};

const gifts = [
  gift('buggy_key', 5, 1),
  gift('fuel', 3, 20),
  gift('refit_part', 3, 40),
  gift('alloy', 2, 240),
];

export default async function sample(): Promise<Node> {
  const under = await page();
  const view = await show('Scenes/Active/TimeLimlitedGiftView.scene', {
    gift_crate: false,
    list_page: [{ txt_name: { text: '1', color: '#ffc332' } }, { txt_name: '2' }],
    list_reward: gifts,
    btn_upgrade: { label: '¥6' },
  });
  const pages = view.findDeep('list_page');
  if (pages) pages.width = 82;
  const rewards = view.findDeep('list_reward');
  if (rewards) rewards.width = gifts.length * 102;
  await showModel(view, 'gift_texture', 'buggy', -38);
  return stack(under, view);
}
