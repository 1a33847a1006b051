import { SkillDescDialogLayout } from '#layouts/Scenes/Ride/SkillDescDialog';
import { LayerType } from '#src/Const/LayerType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import type { IT_skillV2 } from '#tables';
import { outlastTap } from '../touch/outlastTap';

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
    const { bg, btn_close } = this.ui;
    for (const way of [bg, btn_close]) way.on('click', this.onHide, this);
  }

  override afterShow(): void {
    super.afterShow();
    outlastTap();
  }

  override onUpdateUI({ icon, name, desc }: IT_skillV2): void {
    const { ui } = this;
    ui.icon.skin = icon ?? '';
    ui.lab_name.text = name;
    ui.desc.markup = escapeMarkup(desc ?? '');
  }
}
