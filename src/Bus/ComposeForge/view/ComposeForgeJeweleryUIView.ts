/*
 * Sets ForgePage up for jewellery: the type decides which recipes it lists, and rules which text
 * its help button shows.
 */
import { ComposeForgeJeweleryViewLayout } from '#layouts/Scenes/ComposeForge/ComposeForgeJeweleryView';
import { ComposeForgeType } from '#src/Const/craftTabs';
import { Language } from '#src/Const/Language';
import { ForgePage } from './ForgePage';

/** Jewellery, under the lens. */
export class ComposeForgeJeweleryUIView extends ForgePage {
  static readonly _name = 'ComposeForgeJeweleryUIView';
  static readonly layout = ComposeForgeJeweleryViewLayout;
  protected override readonly type = ComposeForgeType.JEWELERY;
  protected override readonly rules = Language.FORGE_RULE_DES_4;
}
