import { ChangeNameViewLayout } from '#layouts/Scenes/login/ChangeNameView';
import { LayerType } from '#src/Const/LayerType';
import { longestName } from '#src/Const/nameLengths';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { busy } from '../../Common/touch/busy';

/** Gives the shown hero another name. */
export class ChangeNameUIView extends UIPanel<ChangeNameViewLayout> {
  static readonly _name = 'ChangeNameUIView';
  static readonly layout = ChangeNameViewLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(): void {
    const { black, change_btn, name_sure } = this.ui;
    black.on('click', this.close, this);
    name_sure.on('click', this.rename, this);
    change_btn.on('click', this.propose, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.name_input.text = m.role_m.getCurRoleName() ?? '';
    popIn(this.ui.main_box);
  }

  private propose(): void {
    this.ui.name_input.text = m.st.getRoleName() ?? '';
  }

  private async rename(): Promise<void> {
    const name = this.ui.name_input.text.trim();
    if (name.length === 0) refuse('昵称不能为空！');
    else if (name.length > longestName.hero) refuse(`长度不得长于${longestName.hero}！`);
    else {
      const answer = await busy(this.ui.name_sure, () => m.role_m.ChangeRoleName(name));
      if (answer?.ok) this.close();
    }
  }

  private close(): void {
    m.uiMgr.hideUI(ChangeNameUIView);
  }
}
