/*
 * Fills its lists and its pager with fixed sample data when the view is set up. Choosing a boss
 * writes the name and refills the list of drops, so that list has no content of its own before a
 * choice. The pager reports the page in focus, and the view writes it as a number out of the
 * total.
 */
import { set } from '#engine';
import { ListsLayout } from '#layouts/Dev/Lists';
import { CtrlListComp } from '#src/Bus/Common/CtrlListComp';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { frames, icon } from '../samples';

const bosses = ['陨坑巨兽', '锈骨领主', '雾港母体', '无面猎手', '焦土双头犬', '地铁之王'];
const drops = ['sword', 'armor', 'gene', 'potion', 'ring'];
const letters = [
  { title: '第一封信', text: '灯塔还亮着。我们在第三个路口等你，直到雨停。' },
  { title: '第二封信', text: '路口没有人。墙上写着你的名字，漆还没干。' },
  { title: '第三封信', text: '别回前哨。替我照顾那只狗。' },
];

/** Rows that open a box, and pages that turn. */
export class ListsView extends UIPanel<ListsLayout> {
  static readonly _name = 'ListsView';
  static readonly layout = ListsLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  override afterInit(): void {
    const { list_boss, box_drops, list_drop, txt_boss, letters: box, txt_letter, list_wall } = this.ui;
    set(list_boss, {
      combox: box_drops,
      space: -10,
      judgeFunc: () => true,
      selectHandler: (index) => {
        // The 200 rows repeat six names, so the remainder leads back to the name: row 7 is the
        // second boss. A negative index clears the text.
        txt_boss.text = index < 0 ? '' : (bosses[index % bosses.length] ?? '');
        list_drop.fill(
          drops.slice(0, (index % 5) + 1).map((name, i) => ({ frame: frames[i + 1], skin: icon(name) })),
        );
      },
    });
    list_boss.fill(
      Array.from({ length: 200 }, (_, i) => ({
        skin: icon('battle'),
        name: bosses[i % bosses.length],
        value: `${10 + i * 2}级`,
      })),
    );

    list_wall.init(true, false, true);
    list_wall.fill(drops.map((name, i) => ({ frame: frames[5 - i], skin: icon(name) })));

    const pages = box.getScript(CtrlListComp);
    pages?.onForcus((page) => {
      // Pages count from 0 and the text from 1, so page 0 reads 1/3.
      txt_letter.text = `${page + 1}/${letters.length}`;
    });
    pages?.setListData(letters);
  }
}
