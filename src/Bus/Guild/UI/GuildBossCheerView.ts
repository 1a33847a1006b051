import { GuildBossCheerViewLayout } from '#layouts/Scenes/Guild/GuildBossCheerView';
import { TopCoinType } from '#src/Const/coins';
import { PopupView } from '../../Common/pages/PopupView';
import { isShort } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { guildPictures } from '../guildPictures';

/** Cheers for the whole guild, each of which costs more than the last. */
export class GuildBossCheerView extends PopupView<GuildBossCheerViewLayout> {
  static readonly _name = 'GuildBossCheerView';
  static readonly layout = GuildBossCheerViewLayout;
  static readonly ress = guildPictures;
  protected override readonly follows = [m.guild_m.bosses.cheers.changed, m.YMain.coinItemChange];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_cheer } = this.ui;
    const cheer = async () => (isShort(this.price) ? undefined : m.guild_m.bosses.cheer());
    btn_cheer.on('click', () => void this.climb(btn_cheer, cheer), this);
  }

  protected override load() {
    return m.guild_m.bosses.countCheers();
  }

  protected override draw(): void {
    const { ui } = this;
    const { value } = m.guild_m.bosses.cheers;
    const { times = 0, all_times = 0 } = value ?? {};
    const { inspire1 = [], property = [], limit = 0, award = [] } = m.guild_m.bosses.inspires ?? {};
    const [[attribute, points = 0] = []] = property;
    const gain = points / 100;
    const name = m.st.getRoleSumAttr(attribute)?.display_name ?? '';
    ui.txt_each.markup = `每次助威，增加兵团所有角色${lit(gain)}${name}(上限${lit(limit * gain)})`;
    ui.txt_all.markup = `兵团累计${name}：${lit(all_times * gain)}`;
    ui.txt_times.text = `个人可鼓舞次数(${times}/${inspire1.length})`;
    const isFull = all_times >= limit;
    ui.note.text = isFull ? '兵团的助威已达上限' : '每次助威，兵团都记着';
    ui.btn_cheer.disabled = !value || times >= inspire1.length || isFull;
    showPrice(ui.cost, this.price);
    showPrice(ui.award, award.slice(0, 1));
  }

  private get price(): [number, number][] {
    const { inspire1 = [] } = m.guild_m.bosses.inspires ?? {};
    const [, price = 0] = inspire1[m.guild_m.bosses.cheers.value?.times ?? 0] ?? inspire1[0] ?? [];
    return [[TopCoinType.diamond, price]];
  }
}

const lit = (percent: number): string => `<span color="#8FE36B">${percent}%</span>`;
