import { BossInfoDialogLayout } from '#layouts/Scenes/BossCommon/BossInfoDialog';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** Who a boss is, and what it can do. A tap on a skill tells more of it. */
export class BossInfoDialogUIView extends UIPanel<BossInfoDialogLayout> {
  static readonly _name = 'BossInfoDialogUIView';
  static readonly layout = BossInfoDialogLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const node of [this.ui.closeBg, this.ui.closeBtn]) node.on('click', this.onHide, this);
  }

  override onUpdateUI(boss: number): void {
    const { ui } = this;
    const monster = m.st.getMoster(boss);
    const {
      skill_initi = [],
      skill_passive = [],
      role_feature = '',
    } = m.st.GetHeroData(monster?.profession) ?? {};
    ui.nameL.text = monster?.monstername ?? '';
    ui.typeL.text = role_feature;
    ui.icon.skin = m.st.getMonsterHeadIcon(boss);
    ui.descBox.markup = monster?.desc ?? '';
    const frame = rareFrameSrc[0] ?? '';
    const skills = [...skill_initi, ...skill_passive].flatMap((id) => {
      const { icon = '', name = '' } = m.st.getSkillItem(id) ?? {};
      // the plain blow has nothing to tell
      return name && icon ? { id, icon, name, frame } : [];
    });
    ui.skillNone.visible = skills.length === 0;
    ui.skillList.fill(skills.map(({ icon: skin, name }) => ({ frame, skin, name })));
    ui.skillList.pointerHandler = ({ kind }, index) => {
      const skill = skills[index];
      if (kind === 'click' && skill) void m.common_popUp_m.showSkillInfoDialog(skill);
    };
  }
}

declare global {
  interface Views {
    BossInfoDialogUIView: BossInfoDialogUIView;
  }
}
