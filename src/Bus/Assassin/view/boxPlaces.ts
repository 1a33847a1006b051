import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { mostBoxes } from '../droneSteps';

/** The five places for boxes, with what lies in them. */
export function boxPlaces(isOpen = true) {
  const { boxes } = m.assassin_m;
  const { places } = boxes;
  return Array.from({ length: mostBoxes }, (_, i) => {
    const item = isOpen ? m.st.GetItemData(places[i]?.base_id) : undefined;
    return {
      frame: rareFrameSrc[item?.rare ?? 0] ?? '',
      skin: item?.src ?? '',
      lock: !isOpen,
      add_img: isOpen && !item,
      luck: item ? { visible: true, text: `${boxes.luckOf(item.id)}%` } : false,
    };
  });
}
