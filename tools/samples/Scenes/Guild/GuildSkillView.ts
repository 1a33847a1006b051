import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { showHeads } from '../../kit/heads';
import { show } from '../../kit/show';
import hub from './GuildSystemView';

const subject = (picture: string, lv: number, more: object = {}) => ({
  icon: `uiRes/guild/tech_${picture}.png`,
  lv_bg: { lv: `Lv.${lv}` },
  ...more,
});

/** Three of four subjects are open to the first hero. */
export default async function sample(): Promise<Node> {
  const window = await show('Scenes/Guild/GuildSkillView.scene', {
    build_lv: 'Lv.3',
    build_dot: true,
    pipe: { value: 0.66 },
    list_skill: [
      subject('firepower', 12, { selectImg: true, dot: true }),
      subject('armor', 9),
      subject('medicine', 4),
      { icon: false, lock: true, lv_bg: { lv: { text: '4级', color: '#8fa3b5' } } },
    ],
    skill_icon: 'uiRes/guild/tech_firepower.png',
    skill_name: '火力研究 Lv.12',
    skill_note: '同样的枪，换一种火药',
    att1: { name: '攻击', now: '+1240', next: '+1360' },
    att2: { name: '暴击', now: '+2.4%', next: '+2.6%' },
    contribute_now: '4260',
    contribute_cost: '/320',
    gold_cost: '4.5万',
  });
  await showHeads(window, 'role_parent', [0, 2]);
  return stack(await hub(), window);
}
