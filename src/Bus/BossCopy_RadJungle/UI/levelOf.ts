import type { IT_instanceBossRadiation } from '#tables';

/** The level of a boss, or what he asks of a squad that isn't grown enough for him. */
export function levelOf({ boss_id: [boss], lvl_limit }: IT_instanceBossRadiation): string {
  const [heroes = 0, level = 0] = lvl_limit;
  return m.YMain.isLimit(level, heroes)
    ? `等级：${m.st.getMoster(boss)?.lv ?? ''}级`
    : `${heroes}个角色达到${level}级可挑战`;
}
