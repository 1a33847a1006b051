import { CommonRoleInfoViewLayout } from '#layouts/Scenes/CommonPopUp/CommonRoleInfoView';
import type { IT_skillV2 } from '#tables';
import { openSkillTip } from '../Common/goods/detailTips';
import { PopupView } from '../Common/pages/PopupView';

export interface Enemy {
  /** Row of `cfg_monster`. */
  readonly id?: number;
  /** His head. */
  readonly skin: string;
  readonly name: string;
}

/** Value of `skill_type` for what everybody can do. */
const normalAttack = 0;

/** An enemy and his skills; a tap on one tells what it does. */
export class CommonRoleInfoView extends PopupView<CommonRoleInfoViewLayout> {
  static readonly _name = 'CommonRoleInfoView';
  static readonly layout = CommonRoleInfoViewLayout;

  override onUpdateUI({ id, skin, name: roleName }: Enemy): void {
    const { box_detail, list_gene, detail_none, contentBg } = this.ui;
    box_detail.data = { skin, roleName };
    const skills = skillsOf(id);
    list_gene.fill(skills.map(({ icon = '' }) => ({ skin: icon })));
    list_gene.pointerHandler = ({ kind }, index) => {
      const skill = skills[index];
      if (kind === 'click' && skill) void openSkillTip(skill.id, true, { descParams: [1, 1] });
    };
    list_gene.visible = skills.length > 0;
    detail_none.visible = skills.length === 0;
    const shown = skills.length > 0 ? list_gene : detail_none;
    contentBg.height = shown.y + shown.height + 40;
  }
}

/** What a monster can do beside hitting. */
function skillsOf(monster: number | undefined): IT_skillV2[] {
  const row = m.st.getMoster(monster);
  const { skill_initi = [], skill_passive = [] } = (row && m.st.GetHeroData(row.profession)) ?? {};
  return [...skill_initi, ...skill_passive]
    .flatMap((id) => m.st.getSkillItem(id) ?? [])
    .filter(({ skill_type }) => skill_type !== normalAttack);
}
