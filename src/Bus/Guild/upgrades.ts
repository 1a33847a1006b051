import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { GuildTip } from './GuildConst';

/** What the dialog shows of a building's next level; without `next` there is none. */
export interface Upgrade {
  readonly picture: string;
  readonly level: string;
  readonly next?: string | undefined;
  readonly bonus: string;
  readonly nextBonus?: string | undefined;
  readonly need: Line;
  readonly funds: Line;
  /** How much of the price the guild has. */
  readonly share: number;
}

interface Line {
  readonly text: string;
  readonly color: string;
}

interface Building {
  look(): Upgrade;
  run(): Promise<Answer<unknown>>;
}

const [white, red] = ['#FFFFFF', '#E63232'];

const line = (text: string, isEnough: boolean): Line => ({ text, color: isEnough ? white : red });

function price(cost: number, hasNext: boolean) {
  const { funds } = m.guild_m.model;
  return {
    funds: line(`${numTranfer(funds)}/${numTranfer(cost)}`, funds >= cost),
    share: hasNext && cost > 0 ? Math.min(1, funds / cost) : 1,
  };
}

const hallNeeded = (need: number, hasNext: boolean): Line =>
  hasNext ? line(`兵团大厅  ${need}级`, m.guild_m.model.level >= need) : line('已满级', true);

const growth = (level: number): string =>
  `挂机经验加成${(m.st.getGuildLvInfo(level)?.hangup_add_exp ?? 0) / 100}%`;

/** The buildings that a guild raises, by the dialog's kinds. */
export const upgrades: { readonly [kind: number]: Building } = {
  [GuildTip.hallUp]: {
    run: () => m.guild_m.model.raiseHall(),
    look() {
      const [{ lv = 1 } = {}] = m.guild_m.model.hall.value?.hall_list ?? [];
      const next = m.st.getGuildLvInfo(lv + 1);
      return {
        picture: 'uiRes/guild/at_hall.jpg',
        level: `Lv.${lv}`,
        next: next && `Lv.${next.id}`,
        bonus: growth(lv),
        nextBonus: next && growth(next.id),
        need: line(next ? '兵团资金' : '已满级', true),
        ...price(m.st.getGuildLvInfo(lv)?.sect_money_cost ?? 0, next !== undefined),
      };
    },
  },

  [GuildTip.researchUp]: {
    run: () => m.guild_m.model.raiseResearch(),
    look() {
      const { build_lv = 0 } = m.guild_m.model.research.value ?? {};
      const now = m.st.getGuildTechnology(build_lv + 1);
      const next = m.st.getGuildTechnology(build_lv + 2);
      return {
        picture: 'uiRes/guild/at_research.jpg',
        level: `Lv.${build_lv + 1}`,
        next: next && `Lv.${next.id}`,
        bonus: now?.techlogy_name ?? '',
        nextBonus: next?.techlogy_name,
        need: hallNeeded(now?.need_sect_lv ?? 0, next !== undefined),
        ...price(now?.sect_money_cost ?? 0, next !== undefined),
      };
    },
  },

  [GuildTip.shopUp]: {
    run: () => m.guild_m.model.raiseShop(),
    look() {
      const { shop_lv = 1 } = m.guild_m.model.shop.value ?? {};
      const now = m.st.getGuildShop(shop_lv);
      const next = m.st.getGuildShop(shop_lv + 1);
      const sells = (item?: number) => (item ? (m.st.GetItemData(item)?.name ?? '') : '');
      return {
        picture: 'uiRes/guild/at_store.jpg',
        level: `Lv.${shop_lv}`,
        next: next && `Lv.${shop_lv + 1}`,
        bonus: sells(now?.item_sell[0]),
        nextBonus: next && sells(next.item_sell[0]),
        need: hallNeeded(now?.sect_lvl_need ?? 0, next !== undefined),
        ...price(now?.sect_money_cost ?? 0, next !== undefined),
      };
    },
  },
};
