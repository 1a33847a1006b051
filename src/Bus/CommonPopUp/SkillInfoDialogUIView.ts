import { SkillInfoDialogLayout } from '#layouts/Scenes/Gene/SkillInfoDialog';
import { LayerType } from '#src/Const/LayerType';
import { convertSkillDesByLv } from '#src/Torv/TorvEngine/EngineUI/richText/skillText';
import { convertAll } from '#src/Torv/TorvEngine/EngineUI/richText/tags';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** A skill as lists of skills show it. */
export interface SkillEntry {
  readonly id: number;
  readonly icon: string;
  readonly name: string;
  readonly frame: string;
}

interface SkillInfo extends Omit<SkillEntry, 'id'> {
  readonly typeDesc: string;
  readonly desc?: string | undefined;
}

/** Tells what a skill does. */
export class SkillInfoDialogUIView extends UIPanel<SkillInfoDialogLayout> {
  static readonly _name = 'SkillInfoDialogUIView';
  static readonly layout = SkillInfoDialogLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(): void {
    for (const node of [this.ui.closeBg, this.ui.closeBtn]) node.on('click', this.onHide, this);
  }

  override onUpdateUI({ name, typeDesc, desc = '', icon: skin, frame }: SkillInfo): void {
    const { nameL, skillTypeL, descBox, itemIcon } = this.ui;
    nameL.text = name;
    skillTypeL.text = typeDesc;
    descBox.markup = desc && convertAll(convertSkillDesByLv(desc, 1, 1));
    itemIcon.data = { skin, frame };
  }
}
