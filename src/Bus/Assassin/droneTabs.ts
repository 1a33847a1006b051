/*
 * Puts the three drone pages into one window as tabs. A table in the function gives each page its
 * title, icon, dot query and texts, and a loop passes the rows to addTab in that order. The view
 * class comes from `pages`, so a new page type needs an entry there as well as a row. Texts are
 * looked up while the tabs are added, so `m.st` has to be ready by then.
 */
import { Language } from '#src/Const/Language';
import type { DotQuery } from '../Common/opening/askDot';
import { addTab } from '../CommonBg/addTab';
import { AssassinConst, AssassinType } from './AssassinDefines';
import { AssassinEquipUIView } from './view/AssassinEquipUIView';
import { AssassinMainUIView } from './view/AssassinMainUIView';
import { AssassinUpgradeUIView } from './view/AssassinUpgradeUIView';

export const pages = {
  [AssassinType.MAIN]: AssassinMainUIView,
  [AssassinType.UPGRADE]: AssassinUpgradeUIView,
  [AssassinType.EQUIP]: AssassinEquipUIView,
};

interface Tab {
  readonly page: AssassinType;
  readonly name: string;
  readonly icon: string;
  /**
   * Passed on uncalled as `isShowDot`, so adding the tabs doesn't yet work out an answer.
   */
  readonly dot: DotQuery;
  /** A line about the page, and the rules that a tap on it opens. */
  readonly line: number;
  /**
   * Left out for a page without rules, whose tab then gets no `viewDesTextConfig` at all.
   */
  readonly rules?: number;
}

/** Hangs the pages of the drones into their window. */
export function addDroneTabs(dots: {
  /**
   * Feeds the main page, and the jewelery query the upgrade page, whatever the names suggest.
   */
  hasWeaponItemAssassin(): boolean;
  hasJeweleryItemAssassin(): boolean;
  hasEquipItemAssassin(): boolean;
}): void {
  const tabs: readonly Tab[] = [
    {
      page: AssassinType.MAIN,
      name: '无人机',
      icon: 'anqi',
      dot: () => dots.hasWeaponItemAssassin(),
      line: Language.ASSASSIN_NOTICE_1,
      rules: Language.ASSASSIN_RULE_DES_1,
    },
    {
      page: AssassinType.UPGRADE,
      name: '无人机改装',
      icon: 'anqi',
      dot: () => dots.hasJeweleryItemAssassin(),
      line: Language.ASSASSIN_NOTICE_2,
      rules: Language.ASSASSIN_RULE_DES_2,
    },
    {
      page: AssassinType.EQUIP,
      name: '无人机装备',
      icon: 'anqizhuangbei',
      dot: () => dots.hasEquipItemAssassin(),
      line: Language.ASSASSIN_NOTICE_3,
    },
  ];
  const textOf = (id: number): string => m.st.getLanguage(id);
  for (const { page, name, icon, dot, line, rules } of tabs) {
    addTab(AssassinConst.TAB_ASSASSIN_NAME, pages[page], name, `uiRes/main-view/icon_sys_${icon}.png`, {
      isShowDot: dot,
      viewDesText: textOf(line),
      ...(rules && { viewDesTextConfig: { params: [[textOf(Language.ASSASSIN_RULE), textOf(rules)]] } }),
    });
  }
}
