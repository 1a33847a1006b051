import { ETabViewLayout } from '#layouts/Scenes/common/ETabView';
import type { CurrencyItem, TopCoinType } from '#src/Const/coins';
import { uniq } from '#src/Torv/TorvCore/utils/lists';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { EngineUtil } from '#src/Torv/TorvEngine/utils/EngineUtil';
import { TabViewType } from '../const/TabViewType';
import type { ETabViewConfig, HelpLine, TabBtn } from './ETabViewConfig';

/** Who tells the frame what it doesn't know itself. */
export interface TabPresenter {
  getCoinItems(types: readonly TopCoinType[]): readonly CurrencyItem[];
  getBtnIconUrl(icon: string | undefined): string;
}

const mostCoins = 3;
const designMiddle = 375;

/** What the frame says of a page above it: title, money, a line of help. */
export abstract class ETabHead extends UIPanel<ETabViewLayout> {
  static readonly layout = ETabViewLayout;
  config: ETabViewConfig = { type: '', tabBtns: [] };
  protected presenter: TabPresenter | null = null;
  private coinTypes: readonly TopCoinType[] = [];

  setPresenter(presenter: TabPresenter): void {
    this.presenter = presenter;
  }

  updateViewTitle(title: string): void {
    const { view_title_l: label, title_box: box } = this.ui;
    label.text = title;
    box.width = label.width + 80;
  }

  /** The line below the title; without a text there is none. */
  updateViewDesText(text: string): void {
    this.ui.helpDes.text = text;
    this.ui.helpBox.visible = text !== '';
  }

  /** Buffs cost nothing that the bar could show. */
  updateCoinNumShow(hide = this.config.type === TabViewType.Buff): void {
    const { currencyList: list } = this.ui;
    const coins = this.presenter?.getCoinItems(this.coinTypes) ?? [];
    list.visible = !hide;
    list.fill(coins);
    EngineUtil.resetListWidth(coins.length, list, mostCoins);
  }

  protected showHead(button: TabBtn): void {
    const { config } = this;
    this.updateViewTitle(button.viewTitle ?? config.defaultTitle ?? '');
    this.updateViewDesText(button.viewDesText ?? '');
    this.placeHelp(button.viewDesTextConfig);
    this.coinTypes = uniq(button.coinTypes ?? config.defaultCoinTypes ?? []);
    this.updateCoinNumShow();
    this.ui.closeBtn.visible = Boolean(config.onClickBackBtn ?? button.onClickBackBtn);
  }

  /** Stands where the layout has it and explains nothing, unless the tab says otherwise. */
  private placeHelp({ x, y, params: [page] = [] }: HelpLine = {}): void {
    const { helpBox } = this.ui;
    helpBox.centerX = x ? x - designMiddle + helpBox.width / 2 : helpBox.fromLayout('centerX');
    helpBox.top = y || helpBox.fromLayout('top');
    helpBox.offAll('click');
    if (page) helpBox.on('click', () => m.common_tips.showHelp(page), this);
  }
}
