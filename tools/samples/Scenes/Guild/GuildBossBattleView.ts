import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { meeting } from '../../kit/meeting';
import { show } from '../../kit/show';
import { thing } from '../../kit/things';

const rank = (place: number, name: string, hurt: string) => ({
  txt_rank: String(place),
  txt_name: name,
  txt_hurt: hurt,
});

/** The boss has fallen, and one's own guild has done the most. */
export default async function sample(): Promise<Node> {
  const view = await show('Scenes/Guild/GuildBossBattleView.scene', {
    list_rank: [
      rank(1, '荒原邮局', '4.218亿'),
      rank(2, '北风灯塔', '3.904亿'),
      rank(3, '断桥食堂', '1.377亿'),
    ],
    txt_myhurt: '4.218亿',
    win_bg: true,
    win_banner: true,
    win_window: true,
    win_killer: '荒原邮局兵团的豆豆玩家，击杀了BOSS，获得最后一击大奖',
    killer_award: thing('vest_2', 5),
    win_rank: '兵团第1名',
    win_people: '9人参与',
    win_contribution: '+400',
    win_funds: '+2000',
    list_award: [
      thing('contribution', 3, 400),
      thing('gem_guard', 3, 3),
      thing('vest_2', 4),
      thing('gold', 1, 12000),
    ],
  });
  return stack(await meeting(), view);
}
