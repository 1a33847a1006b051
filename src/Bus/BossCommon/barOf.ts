import type { BossHpInitData } from './BossHpUIView';

/** What the life bar says of a boss; a tap on the head tells more. */
export function barOf(boss: number | undefined) {
  const { monstername: name, lv: lvl } = m.st.getMoster(boss) ?? {};
  return {
    name,
    lvl,
    headIcon: m.st.getMonsterHeadIcon(boss),
    onClickDetail: () => void m.common_popUp_m.showBossInfoDialog(boss),
  } satisfies BossHpInitData;
}
