import type { TabSample } from './frame';
import { frames } from './things';

/** Tabs of the frame around the pages of bosses. */
export const bossTabs: readonly TabSample[] = [
  ['世界Boss', 'common-tabs-icon/icon_sys_shijieboss'],
  ['辐射丛林', 'skill/radiation'],
  ['个人Boss', 'common-tabs-icon/icon_sys_zhongliboss'],
];

/** Something that a boss drops. */
export const drop = (picture: string, rare: number, count = 1) => ({
  frame: frames[rare],
  icon: `uiRes/${picture}.png`,
  num: count > 1 ? String(count) : '',
});
