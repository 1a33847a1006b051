import { type Node, set } from '#engine';
import { EpithetMainLayout } from '#layouts/Scenes/Epithet/EpithetMain';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { ServerTime } from '#src/Sys/ServerTime';
import { returnValOfType } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { retainMin } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import type { IT_title } from '#tables';
import { LiveView } from '../../Common/pages/LiveView';
import { tellAttributes } from './tellAttributes';

/** By `title_type`, from 1. */
const categories = ['活动称号', '兵团称号', '副本称号', '成就称号'];
/** Height of a title, and of the headings above the first one with the room below the last. */
const [rowHeight, rest] = [92, 72];

/** The titles that there are, and which of them the player has won, shows and uses. */
export class EpithetMain extends LiveView<EpithetMainLayout> {
  static readonly _name = 'epithetmain';
  static readonly layout = EpithetMainLayout;
  static readonly ress = ['res/atlas/uiRes/epithet.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.epithet.changed];
  private titles: readonly IT_title[] = [];
  /** What is written of the times that run. */
  private times = '';

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { categoryList, titleBox, titleList, btn_sum } = this.ui;
    set(categoryList, { combox: titleBox, judgeFunc: (index) => this.showTitles(index + 1) });
    categoryList.updateHandler = () => this.redraw();
    titleList.pointerHandler = ({ kind, target }, index) => {
      const title = this.titles[index];
      if (kind === 'click' && title) this.onTitle(title.id, target);
    };
    btn_sum.on('click', () => void tellAttributes(), this);
  }

  override afterShow(): void {
    super.afterShow();
    const { displayid, arrtributeid } = m.epithet.wear;
    const first = rowOf(displayid) ?? rowOf(arrtributeid) ?? rowOf(m.epithet.activatedEpithetId[0]);
    const type = first?.title_type ?? 1;
    this.showTitles(type);
    this.ui.categoryList.forceSelect(type - 1);
    ServerTime.on(this.countDown, this);
  }

  override afterHide(): void {
    ServerTime.off(this.countDown, this);
    super.afterHide();
  }

  protected override load() {
    return m.epithet.send_EpithetInfo();
  }

  protected override draw(): void {
    const { categoryList, titleList } = this.ui;
    categoryList.fill(
      categories.map((name, index) => {
        const titles = titlesOf(index + 1);
        const owned = titles.filter(({ id }) => m.epithet.oneEquipt(id));
        const isOpen = index === categoryList.selectedIndex;
        return {
          name,
          count: `${owned.length}/${titles.length}`,
          selectImg: isOpen,
          arrow: { rotation: isOpen ? 180 : 0 },
          dot: titles.some(({ id }) => hasDot(id)),
        };
      }),
    );
    titleList.fill(this.titles.map(recordOf));
    this.drawLeader();
    this.times = this.titles.map(({ id }) => timeOf(id)).join();
  }

  private drawLeader(): void {
    const { leader, shown, unnamed, used, unused, gains } = this.ui;
    const { displayid, arrtributeid } = m.epithet.wear;
    leader.skin = m.st.getHeroBodyPic(m.role_m.getRoleByIndex(0)?.role_id) ?? '';
    shown.skin = rowOf(displayid)?.title_path ?? '';
    used.skin = rowOf(arrtributeid)?.title_path ?? '';
    unnamed.visible = !shown.skin;
    unused.visible = !used.skin;
    gains.fill(
      (rowOf(arrtributeid)?.wear_attributes ?? []).map(([id, value]) => ({
        name: m.st.getRoleSumAttr(id)?.display_name ?? '',
        val: `+${returnValOfType(value, m.st.getAttrValType(id)) ?? value}`,
      })),
    );
  }

  /** Those of a category; what the player has won stands first, for as long as the category is open. */
  private showTitles(type: number): boolean {
    const { categoryList, titleList } = this.ui;
    const all = titlesOf(type);
    const isOwned = ({ id }: IT_title) => m.epithet.oneEquipt(id) !== null;
    this.titles = [...all.filter(isOwned), ...all.filter((title) => !isOwned(title))];
    titleList.height = rowHeight * all.length;
    categoryList.setComboxSize(titleList.width, rest + titleList.height);
    return true;
  }

  private countDown(): void {
    if (this.times !== this.titles.map(({ id }) => timeOf(id)).join()) this.redraw();
  }

  private onTitle(id: number, target: Node): void {
    const { epithet } = m;
    const title = epithet.oneEquipt(id);
    const { displayid, arrtributeid } = epithet.wear;
    if (title && target.name === 'displayTick') {
      void this.press(target, () =>
        displayid === id ? epithet.send_Remove_Display(id) : epithet.send_Wear_Display(id),
      );
    } else if (title && target.name === 'attributeTick') {
      void this.press(target, async () => {
        if (arrtributeid === id) return epithet.send_Remove_Att(id);
        if (!title.isSeen) void epithet.send_viewDetails(id);
        return epithet.send_Wear_Attribute(id);
      });
    } else {
      if (title && !title.isSeen) void epithet.send_viewDetails(id);
      void m.tip_m.showDetail().then((tip) => tip?.epithet(id));
    }
  }
}

const rowOf = (id = 0): IT_title | undefined => m.st.table.cfg_title.rows.get(String(id));

const titlesOf = (type: number): IT_title[] =>
  [...m.st.table.cfg_title.rows.values()].filter(({ title_type }) => title_type === type);

function hasDot(id: number): boolean {
  const title = m.epithet.oneEquipt(id);
  return title !== null && (!title.isSeen || m.epithet.couldWearRedDot);
}

/** Whether the player has it, and for how long. */
function timeOf(id: number): string {
  const [locked, permanent, left] = m.st.getLanguage(Language.EPITHET_DEADLINE).split(',');
  const seconds = m.epithet.timeLeft(id);
  if (seconds === 0) return locked ?? '';
  if (seconds < 0) return permanent ?? '';
  return `${left}\n${retainMin(Math.max(60, seconds))}`;
}

function recordOf({ id, title_path }: IT_title) {
  const { displayid, arrtributeid } = m.epithet.wear;
  return {
    row: {
      grey: !m.epithet.oneEquipt(id),
      icon: title_path,
      state: timeOf(id),
      displayTick: { check: displayid === id },
      attributeTick: { check: arrtributeid === id },
    },
    dot: hasDot(id),
  };
}
