import type { Node } from '#engine';
import { AchievementUIViewLayout } from '#layouts/Scenes/Achievement/AchievementUIView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { type Goods, genesOf } from '#src/Its/Goods';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { showRewards } from '../../Common/goods/showRewards';
import { LiveView } from '../../Common/pages/LiveView';
import { RowExit } from '../../Common/pages/RowExit';
import { Afterglow } from '../../Common/touch/Afterglow';
import { type AchievementEntry, targetOf } from '../AchievementModel';

const { common2, goods, mainView } = ResConfig.engineUIRes.atlas;

/** Names and signs of the categories. */
const categories = [
  [Language.ACHIEVEMENT_SUB_1, 'uiRes/main-view/goals_growth.png'],
  [Language.ACHIEVEMENT_SUB_2, 'uiRes/main-view/goals_combat.png'],
  [Language.ACHIEVEMENT_SUB_3, 'uiRes/main-view/goals_gear.png'],
  [Language.ACHIEVEMENT_SUB_4, 'uiRes/main-view/goals_company.png'],
] as const;

/** What the player can work on or claim, by category. */
export class AchievementUIView extends LiveView<AchievementUIViewLayout> {
  static readonly _name = 'AchievementUIView';
  static readonly layout = AchievementUIViewLayout;
  static readonly ress = [common2, goods, mainView];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.achievement_m.model.steps.changed];
  private mSelectIndex = 0;
  private entries: readonly AchievementEntry[] = [];
  /** Of a row whose chain has ended. */
  private readonly exit = new RowExit();
  /** Of a step that has made room for the next one. */
  private readonly afterglow = new Afterglow();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { selectList, achieveList } = this.ui;
    selectList.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.selectSelectItem(index);
    };
    achieveList.renderHandler = (cell, index) => {
      const entry = this.entries[index];
      if (entry) showRewards(cell.getChildByName('list_item'), rewardOf(entry));
    };
    achieveList.pointerHandler = ({ kind, target, node }, index) => {
      const entry = this.entries[index];
      if (kind !== 'click' || !entry) return;
      if (target.name === 'btn_get') void this.claim(target, node, entry);
      if (target.name === 'btn_go' && entry.cfg.target && !this.afterglow.swallows()) {
        void m.main_m.openViewById(entry.cfg.target, () => m.common_tab.hideETabView());
      }
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.exit.forget();
    this.selectSelectItem(0);
  }

  protected override load() {
    return m.achievement_m.model.send_Get_Achieved();
  }

  protected override draw(): void {
    if (this.exit.isRunning) return;
    const { selectList, achieveList, nothing } = this.ui;
    const all = m.achievement_m.getAchievementData();
    selectList.fill(
      all.map(({ hasRed: hasRedDot }, index) => {
        const [name, icon] = categories[index] ?? [];
        return {
          name: name ? m.st.getLanguage(name) : '',
          icon: icon ?? '',
          hasRedDot,
          seclect: index === this.mSelectIndex,
          bg: index !== this.mSelectIndex,
        };
      }),
    );
    const shown = this.entries.map(({ cfg }) => cfg.id);
    this.entries = inPlace(this.entries, listed(all[this.mSelectIndex]?.data ?? []));
    achieveList.fill(this.entries.map(recordOf));
    nothing.visible = this.entries.length === 0 && m.achievement_m.model.steps.value !== undefined;
    // the next step of a chain comes in where the last one was
    const news = achieveList.cells.filter(({ index }) => !shown.includes(this.entries[index]?.cfg.id ?? 0));
    for (const [place, cell] of news.entries()) EffectUtil.tweenListItemAppear(cell, 50 * place);
  }

  private selectSelectItem(index: number): void {
    this.mSelectIndex = index;
    this.entries = [];
    this.ui.achieveList.scrollBar.value = 0;
    this.redraw();
  }

  private claim(button: Node, row: Node, entry: AchievementEntry): Promise<void> {
    return this.press(button, async () => {
      const answer = await m.achievement_m.model.send_Get_Achieve_Award(entry.cfg.id);
      if (answer.ok) {
        const { common_popUp_m } = m;
        this.afterglow.begin(common_popUp_m.showGainGoods(rewardOf(entry), () => this.afterglow.begin()));
      }
      if (answer.ok && !answer.data.next_achieve_item && this.isShow()) {
        this.exit.begin(this.ui.achieveList, row, () => this.redraw());
      }
      return answer;
    });
  }
}

/** A chain shows its present step. What can be claimed lies on top. */
function listed(entries: readonly AchievementEntry[]): AchievementEntry[] {
  const open = entries.filter(
    ({ info, cfg, index }) => !info.flag && (!cfg.pre_achieve || entries[index - 1]?.info.flag),
  );
  return [...open.filter(isReached), ...open.filter((entry) => !isReached(entry))];
}

/** Nothing moves under the finger: each step stays where it stood, or where the one before it did. */
function inPlace(
  before: readonly AchievementEntry[],
  open: readonly AchievementEntry[],
): readonly AchievementEntry[] {
  const places = before.flatMap(
    ({ cfg: { id } }) => open.find(({ cfg }) => cfg.id === id || cfg.pre_achieve === id) ?? [],
  );
  return places.length === open.length ? places : open;
}

const isReached = ({ info, cfg }: AchievementEntry): boolean => info.num >= targetOf(cfg);

const rewardOf = ({ cfg }: AchievementEntry): Goods => ({
  items: m.st.getGiftContItem(cfg.award) ?? [],
  genes: genesOf(m.st.getGiftContGene(cfg.award)),
});

function recordOf(entry: AchievementEntry) {
  const { info, cfg } = entry;
  const target = targetOf(cfg);
  const isDone = isReached(entry);
  return {
    title: cfg.des,
    loading_img: Math.min(info.num / target, 1),
    loading_progress: `${info.num}/${target}`,
    btn_get: isDone,
    btn_go: !isDone,
  };
}

declare global {
  interface Views {
    AchievementUIView: AchievementUIView;
  }
}
