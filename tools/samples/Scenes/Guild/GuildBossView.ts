import { List, type Node, set } from '#engine';
import { ComboList } from '#src/Bus/Common/ComboList';
import { inFrame } from '../../kit/frame';
import { guildTabs } from '../../kit/guild';
import { loadPictures } from '../../kit/show';
import { thing } from '../../kit/things';

const boss = (name: string, head: string, time: string, people: number, more: object = {}) => ({
  icon: { skin: `uiRes/headicon/head_${head}.png`, grey: true },
  boss_name: name,
  revive: `每日${time}复活`,
  people_num: `兵团参与人数：${people}`,
  ...more,
});

const bosses = [
  boss('35级·夜班护士', 'purser', '12:30', 11, { killed: true }),
  boss('55级·图书管理员', 'teacher', '20:00', 9, {
    icon: 'uiRes/headicon/head_teacher.png',
    dot: true,
  }),
  boss('75级·驾校教练', 'driver', '21:30', 0),
];

/** Nine members are at the second boss. */
export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Guild/GuildBossView.scene',
    '兵团Boss',
    guildTabs,
    {
      figure: 'hero_pics/teacher.png',
      boss_says: '「你的书过期了。」',
      boss_hp: { value: 0.57 },
      boss_hp_num: '57%',
      people_here: '3个兵团·23人',
      list_award: [thing('contribution', 3, 400), thing('gem_guard', 3, 3), thing('vest_2', 4)],
    },
    { open: 2 },
  );
  await loadPictures(bosses);
  const plain = view.findDeep('list_boss');
  if (!(plain instanceof List)) return view;
  const list = ComboList.copyAndReplace(plain);
  set(list, { combox: view.findDeep('detail'), selectEnable: true });
  list.fill(bosses);
  list.forceSelect(1);
  return view;
}
