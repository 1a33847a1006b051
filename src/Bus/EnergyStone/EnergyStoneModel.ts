import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';

type Asked = Promise<Answer<unknown>>;
type Hole = vorlane_pt.Pt_embed_stone;

/** Asks for changes of the stones, and writes down what has come of them. */
export class EnergyStoneModel {
  /** Breaks stones of the bag down. */
  static async reqDecom(id_list: readonly number[]): Asked {
    const answer = await ask(10400002, { id_list });
    if (!answer.ok) return answer;
    changeBag(() => answer.data.stone_list);
    m.energystone_m.decomposed.dispatch();
    return answer;
  }

  /** Puts a stone of the bag into a free hole. */
  static async reqAbsorb(id: number, hero_id: number, hole_id: number): Asked {
    const answer = await ask(10400003, { id, hero_id, hole_id });
    if (!answer.ok) return answer;
    const { bag_stone, hole_stone, combination_info } = answer.data;
    changeBag((stones) => stones.filter((stone) => stone.id !== bag_stone?.id));
    changeHole(hero_id, hole_id, { ...hole_stone, hole_id }, combination_info);
    return answer;
  }

  /** The same where a stone is already, which goes back to the bag. */
  static async reqChange(id: number, hero_id: number, hole_id: number): Asked {
    const answer = await ask(10400004, { id, hero_id, hole_id });
    if (!answer.ok) return answer;
    const { bag_stone, hole_stone, combination_info } = answer.data;
    changeBag((stones) => [
      ...stones.filter((stone) => stone.id !== hole_stone?.id),
      ...(bag_stone ? [bag_stone] : []),
    ]);
    changeHole(hero_id, hole_id, { ...hole_stone }, combination_info);
    return answer;
  }

  /** Strengthens a hole by one level. */
  static async reqStrong(hero_id: number, hole_id: number): Asked {
    const answer = await ask(10400005, { hero_id, hole_id });
    const level = holeOf(hero_id, hole_id)?.strong_lv ?? 0;
    if (answer.ok) changeHole(hero_id, hole_id, { strong_lv: level + 1 });
    return answer;
  }

  /** Takes the stone out of a hole. */
  static async reqRemove(hero_id: number, hole_id: number): Asked {
    const answer = await ask(10400006, { hero_id, hole_id });
    if (!answer.ok) return answer;
    const { bag_stone, combination_info } = answer.data;
    changeBag((stones) => [...stones, ...(bag_stone ? [bag_stone] : [])]);
    changeHole(hero_id, hole_id, { id: 0, item_id: 0, strong_lv: 0 }, combination_info);
    return answer;
  }

  /** Opens one more hole. */
  static async reqUnlock(hero_id: number, hole_id: number): Asked {
    const answer = await ask(10400008, { hero_id, hole_id });
    const hero = m.energystone_m.getEnergyEquipDataByHid(hero_id);
    if (answer.ok && hero) {
      hero.stone_list.push({ hole_id, id: 0, item_id: 0, strong_lv: 0 });
      m.energystone_m.equip.set();
    }
    return answer;
  }

  /** Says whether new stones are broken down as they come, and up to which quality. */
  static async reqAuto(auto_decompose: boolean, rare: number): Asked {
    const answer = await ask(10400009, { auto_decompose, rare });
    const { bagData } = m.energystone_m;
    if (answer.ok && bagData) {
      const { auto_decompose, rare } = answer.data;
      Object.assign(bagData, { auto_decompose, rare });
    }
    return answer;
  }
}

type Stones = vorlane_pt.Pt_energy_stone[];

function changeBag(change: (stones: Stones) => Stones): void {
  const { bag, bagData } = m.energystone_m;
  if (!bagData) return;
  bagData.stone_list = change(bagData.stone_list);
  bag.set();
}

const holeOf = (hid: number, hole: number): Hole | undefined =>
  m.energystone_m.getEnergyEquipDataByHid(hid)?.stone_list.find(({ hole_id }) => hole_id === hole);

function changeHole(
  hid: number,
  hole: number,
  news: Partial<Hole>,
  sets?: vorlane_pt.Pt_Combination_Info[],
): void {
  const hero = m.energystone_m.getEnergyEquipDataByHid(hid);
  const held = holeOf(hid, hole);
  if (!hero || !held) return;
  Object.assign(held, news);
  if (sets) hero.combination_info = sets;
  m.energystone_m.equip.set();
}
