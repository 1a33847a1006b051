import { ECopy } from '#src/Const/ECopy';
import { BossRelifePopUIView } from './UI/BossRelifePopUIView';

/** Where a kind of boss has its rows. */
type Find = (copy: number) => { readonly boss: number | undefined; readonly series?: number | undefined };

const kinds: { readonly [Type in ECopy]?: Find } = {
  [ECopy.WorldBoss]: (copy) => {
    const { boss_id: [boss] = [], sort: series } = m.st.getBossWorldOneData(copy) ?? {};
    return { boss, series };
  },
  [ECopy.NeutralBoss]: (copy) => ({ boss: m.st.getNeutralCopyItem(copy)?.boss_id[0] }),
  [ECopy.GuildBoss]: (copy) => ({ boss: m.st.getGuildBoss(copy)?.boss_id[0]?.[0] }),
};

/** Says on the main screen which followed bosses are back, each once. */
export class BossReturns {
  /** Kinds and copies whose card is on the screen or on its way there. */
  private readonly shown = new Set<string>();

  async show(copy_id: number, type: number, goTo: () => unknown): Promise<void> {
    const key = `${type}_${copy_id}`;
    const { boss, series: ser_num = 0 } = kinds[type as ECopy]?.(copy_id) ?? {};
    const monster = m.st.getMoster(boss);
    if (!monster || this.shown.has(key)) return;
    this.shown.add(key);
    const card = await m.uiMgr.createUIAsync(BossRelifePopUIView, false);
    const onClose = (): void => void this.shown.delete(key);
    card?.setData({
      type,
      ser_num,
      copy_id,
      name: monster.monstername || 'boss',
      skin: m.st.getMonsterHeadIcon(monster.id) ?? '',
      onClose,
      goTo,
    });
    if (card) m.main_m.setTipsUI(card);
    // without a main screen nobody can close it
    if (card?.isShow()) return;
    onClose();
    m.uiMgr.freeUI(card);
  }
}
