import { Image, type Node, set } from '#engine';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';
import { frames } from '../../kit/things';
import hub from './GuildSystemView';

const green = (text: string | number) => `<span color="#2CE402">${text}</span>`;

const given = (name: string, picture: string, rare: number, time: string, people: number) => ({
  box_name: name,
  box_icon: `uiRes/goods/${picture}.png`,
  box_frame: frames[rare],
  box_bg: false,
  box_time: `倒计时：${time}`,
  box_num: `已有${green(people)}人领取`,
  box_score: `累计获得${green(people * 10)}`,
});

/** Steps of the way: taken, to be taken, still to be reached. */
const steps = [
  { picture: 'patrol_box', state: 'taken' },
  { picture: 'elite_box', state: 'open' },
  { picture: 'vip_box', state: 'far' },
  { picture: 'shard', state: 'far' },
] as const;

/** The way, as the view builds it. */
async function showSteps(window: Node): Promise<void> {
  const track = window.findDeep('box_track');
  const chosen = window.findDeep('img_select');
  const skins = ['common2/ty_lab_quality', 'guild1/clip_feat_02', 'guild1/clip_feat_03'];
  const files = [...skins, ...steps.map(({ picture }) => `goods/${picture}`)];
  await loadPictures(files.map((file) => `uiRes/${file}.png`));
  const add = (parent: Node | null | undefined, file: string, props: object) => {
    const image = new Image();
    set(image, { skin: `uiRes/${file}.png`, ...props });
    parent?.addChild(image);
    return image;
  };
  for (const [i, { picture, state }] of steps.entries()) {
    const [x, y] = [48 + i * 195, i % 2 ? 57 : 144];
    const isLast = i === steps.length - 1;
    const way = i % 2 ? { x: x + 217, scaleX: -1 } : { x: x + 76 };
    if (!isLast) add(track, 'guild1/clip_feat_02', { y: 93, grey: i > 0, ...way });
    const node = add(track, 'common2/ty_lab_quality', { x, y, width: 96, height: 96 });
    add(node, `goods/${picture}`, { x: 8, y: 8, width: 80, height: 80, grey: state !== 'open' });
    const light = { x: -9, y: -10, width: 115, height: 115, grid: '21,21,21,21', visible: state === 'open' };
    add(node, 'guild1/clip_feat_03', light);
    if (state === 'open' && chosen) set(chosen, { x: x - 1, y: y - 2, visible: true });
  }
}

/** The second step can be taken. */
export default async function sample(): Promise<Node> {
  const window = await show('Scenes/Guild/GuildBoxView.scene', {
    btn_box: { skin: 'uiRes/guild1/ty_btn_02_bg.png' },
    btn_achievement: { skin: 'uiRes/guild1/ty_btn_02.png' },
    red_dot1: true,
    red_dot2: true,
    box_guild_box: false,
    box_achievement: { visible: true, box_score: '340' },
    nextBox: `宝箱积分达到${green(300)}, 可领取精英补给箱 x1`,
    achiScore: '全员可领取精英补给箱',
    list_achievement: [
      given('精英补给箱', 'elite_box', 4, '18:42:10', 12),
      given('巡逻补给箱', 'patrol_box', 2, '06:15:33', 9),
      given('巡逻补给箱', 'patrol_box', 2, '02:08:51', 13),
    ],
    btn_get: { label: '领取奖励' },
  });
  await showSteps(window);
  return stack(await hub(), window);
}
