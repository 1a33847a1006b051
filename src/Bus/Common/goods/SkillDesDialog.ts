import { SkillDescDialogLayout } from '#layouts/Scenes/Ride/SkillDescDialog';
import { LayerType } from '#src/Const/LayerType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import type { IT_skillV2 } from '#tables';

/** Tells about one skill. */
export default class SkillDescDialog extends UIPanel<SkillDescDialogLayout> {
  static readonly _name = 'SkillDescDialog';
  static readonly layout = SkillDescDialogLayout;
  override layerType = LayerType.TipsUILayer;

  /** Opens it; nothing changes for a skill that doesn't exist. */
  static onShow(skillId: number): void {
    const skill = m.st.getSkillItem(skillId);
    if (skill) void openWith(SkillDescDialog, skill);
  }

  override afterInit(): void {
    for (const node of [this.ui.bg, this.ui.btn_close]) node.on('click', this.onHide, this);
  }

  override onUpdateUI({ icon, name, desc }: IT_skillV2): void {
    const { ui } = this;
    ui.icon.skin = icon ?? '';
    ui.lab_name.text = name;
    ui.desc.markup = escapeMarkup(desc ?? '');
  }
}
