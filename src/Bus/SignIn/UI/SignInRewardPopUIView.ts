import { set } from '#engine';
import { SignInRewardPopViewLayout } from '#layouts/Scenes/SignIn/SignInRewardPopView';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { PopupView } from '../../Common/pages/PopupView';

/** What a total of signed days gives. */
export class SignInRewardPopUIView extends PopupView<SignInRewardPopViewLayout> {
  static readonly _name = 'SignInRewardPopUIView';
  static readonly layout = SignInRewardPopViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  private day = 0;

  override onUpdateUI(day: number): void {
    this.day = day;
    this.draw();
  }

  protected override draw(): void {
    const { st } = m;
    const award = st.getSignInItem(this.day)?.add_award;
    const item = st.GetItemData(award?.[0]);
    if (!award) this.onHide();
    if (!award || !item) return;
    const text = [Language.SIGN_DAY_HEAD_1, Language.SIGN_DAY_HEAD_2].map((id) => st.getLanguage(id));
    set(this.ui.title, { text: text.join(String(this.day)) });
    this.ui.icon.data = {
      frame: rareFrameSrc[item.rare ?? 1],
      skin: item.src,
      ware_name: `${item.name}*${award[1]}`,
    };
  }
}
