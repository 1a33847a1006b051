import type { Gene } from '../../tip/content/describeGene';
import type { SkillTipArgs } from '../../tip/content/describeSkill';
import type { TipAction } from '../../tip/view/DetailsView';

/** What an item is and does; with `showAccess` also where it comes from. */
export async function openItemsTip(id: number, showAccess = true): Promise<void> {
  const detail = await m.tip_m.showDetail();
  detail?.items(id, undefined, showAccess);
}

/** With `action` the description is worked out for the level in `args`. */
export async function openSkillTip(id: number, action?: boolean, args?: SkillTipArgs): Promise<void> {
  const detail = await m.tip_m.showDetail();
  detail?.skill(id, action, args);
}

export async function openGenesTip(gene: Gene): Promise<void> {
  const detail = await m.tip_m.showDetail();
  detail?.gene(gene);
}

/** The same actions, but each closes the tip first. */
export const closing = (actions: readonly TipAction[]): TipAction[] =>
  actions.map(([label, run]) => [
    label,
    (choice) => {
      m.tip_m.hideDetail();
      return run(choice);
    },
  ]);
