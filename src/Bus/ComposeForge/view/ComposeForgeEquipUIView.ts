/*
 * Sets ForgePage up for weapons: the type decides which recipes it lists, and rules which text its
 * help button shows.
 */
import { ComposeForgeEquipViewLayout } from '#layouts/Scenes/ComposeForge/ComposeForgeEquipView';
import { ComposeForgeType } from '#src/Const/craftTabs';
import { Language } from '#src/Const/Language';
import { ForgePage } from './ForgePage';

/** Weapons, before the furnace. */
export class ComposeForgeEquipUIView extends ForgePage {
  static readonly _name = 'ComposeForgeEquipUIView';
  static readonly layout = ComposeForgeEquipViewLayout;
  protected override readonly type = ComposeForgeType.WEAPON;
  protected override readonly rules = Language.FORGE_RULE_DES_3;
}
