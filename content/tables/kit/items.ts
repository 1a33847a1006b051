import type { Written } from '#src/Its/tables';
import { isMade, madeOf } from './recipes';

type Item = Written<'cfg_item'>;

/** Kinds of items by `type`, from the end of the bag to its beginning. */
const bagOrder = [13, 4, 5, 3, 15, 10, 12, 6, 9, 2, 11, 7, 8, 1];

/** Ways to get things: what players read, and the view that leads there. */
const sources = {
  idle: ['挂机战斗', 390204],
  stages: ['关卡首胜', 390201],
  daily: ['日常任务', 391002],
  personal: ['个人Boss', 391102],
  world: ['世界Boss', 391101],
  jungle: ['辐射丛林', 391103],
  neutral: ['战力训练', 391801],
  tower: ['变种危楼', 391802],
  trial: ['异血九杀', 391803],
  lair: ['丧尸巢穴', 392010],
  arena: ['竞技场', 392601],
  hunt: ['猎荒战役', 391010],
  guild: ['兵团商店', 391905],
  signIn: ['签到', 391001],
  shop: ['商店', 390902],
  scouts: ['侦察宠物', 390604],
  mystery: ['神秘商店', 390903],
  recharge: ['充值', 390901],
  crafting: ['合成', 391203],
} as const satisfies { readonly [name: string]: readonly [string, number] };

/** An item as its feature writes it. */
export interface ItemPlan extends Omit<Item, 'sort' | 'src'> {
  /** Picture in "uiRes/goods/", unless they lie elsewhere. */
  readonly icon: string;
  readonly from?: readonly (keyof typeof sources)[];
}

/** The best first: gear goes by tier and quality, as its ids do. */
const placeOf = (id: number, { type, rare }: ItemPlan) => (type === 2 ? id : 1000 * rare - (id % 1000));

/** Items with their place in the bag, and what can be made of them. */
export const items = (
  plans: { readonly [id: number]: ItemPlan },
  pictures = 'uiRes/goods',
): { [id: number]: Item } =>
  Object.fromEntries(
    Object.entries(plans).map(([id, plan]) => {
      const { icon, from, ...item } = plan;
      const compose_ui = madeOf(Number(id));
      const row: Item = {
        ...(compose_ui && { compose_ui }),
        ...item,
        src: `${pictures}/${icon}.png`,
        sort: [bagOrder.indexOf(item.type), placeOf(Number(id), plan)],
      };
      if (!from) return [id, row];
      const ways = [...new Set(isMade(Number(id)) ? [...from, 'crafting' as const] : from)];
      const access = ways.map((name) => sources[name][0]).join();
      return [id, { ...row, access, acquire: [...new Set(ways.map((name) => sources[name][1]))] }];
    }),
  );
