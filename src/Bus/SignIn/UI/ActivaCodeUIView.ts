import { ActivaViewLayout } from '#layouts/Scenes/activa/ActivaView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { busy } from '../../Common/touch/busy';

/** Sends a code that gives something. */
export class ActivaCodeUIView extends UIPanel<ActivaViewLayout> {
  static readonly _name = 'ActivaCodeUIView';
  static readonly layout = ActivaViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.btn_commit.on('click', this.onBtnCommitClick, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.ui.input_code.text = '';
  }

  private async onBtnCommitClick(): Promise<void> {
    const { input_code, btn_commit } = this.ui;
    const { text, prompt } = input_code;
    if (['', prompt].includes(text.trim())) return showTipsDownToUp(prompt, 30, true);
    const answer = await busy(btn_commit, () => m.signin_m.model.redeem(text));
    if (answer?.ok) Toast.Show(m.st.getLanguage(Language.SIGN_USE_ACTIVE_CODE));
    else if (answer) explain(answer);
  }
}
