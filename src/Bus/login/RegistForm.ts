import { type Label, type Node, set, type TextInput } from '#engine';
import type { LoginViewLayout } from '#layouts/Scenes/login/LoginView';
import type { KnownAccount } from './accountCache';
import { digestOf } from './passwords';
import { type CheckSigns, RegiestUtil } from './RegiestUtil';

type Check = (value: string, signs: CheckSigns) => string | undefined;

/** The fields of the registration. Each is checked when the player leaves it, and all of them before they are sent. */
export class RegistForm {
  private readonly checks: (() => string | undefined)[] = [];

  constructor(private readonly ui: LoginViewLayout) {
    const checkRepeated: Check = (repeated, signs) =>
      RegiestUtil.checkPwded(ui.txt_pass.text, repeated, signs);
    this.add(ui.txt_acc, RegiestUtil.checkAcc, ui.img_ok_acc, ui.txt_tip_acc);
    this.add(ui.txt_pass, RegiestUtil.checkPwd, ui.img_ok_pass);
    const checkAgain = this.add(ui.txt_passed, checkRepeated, ui.img_ok_passed, ui.txt_tip_passed);
    ui.txt_pass.on('blur', checkAgain, this);
    this.add(ui.txt_email, RegiestUtil.checkEmail, ui.img_ok_email, ui.txt_tip_email);
    this.add(ui.txt_phone, RegiestUtil.checkPhone, ui.img_ok_phone, ui.txt_tip_phone);
    this.add(ui.txt_sfz, RegiestUtil.checkSFZ, ui.img_ok_sfz, ui.txt_tip_sfz);
    ui.txt_pass.on('input', this.showStrength, this);
    this.showStrength();
  }

  /** The account to register, once every field is right. */
  read(): KnownAccount | undefined {
    this.showStrength();
    const messages = this.checks.map((check) => check());
    if (messages.some((message) => message !== undefined)) return undefined;
    return { name: this.ui.txt_acc.text, digest: digestOf(this.ui.txt_pass.text) };
  }

  showTaken(): void {
    const { txt_acc, img_ok_acc, txt_tip_acc } = this.ui;
    RegiestUtil.showCheck(false, '账号已存在，请换一个账号', { ok: img_ok_acc, tip: txt_tip_acc });
    txt_acc.color = txt_tip_acc.color;
  }

  /** A wrong value turns red until it is edited. The result checks the field unless it is still empty. */
  private add(field: TextInput, check: Check, ok: Node, tip?: Label): () => void {
    const { color } = field;
    const run = (): string | undefined => {
      const message = check(field.text, { ok, tip });
      field.color = message === undefined ? color : this.ui.txt_tip_acc.color;
      return message;
    };
    this.checks.push(run);
    const checkFilled = () => field.text && run();
    field.on('blur', checkFilled, this);
    field.on('input', () => set(field, { color }), this);
    return checkFilled;
  }

  private showStrength(): void {
    const { ui } = this;
    const strength = RegiestUtil.strengthOf(ui.txt_pass.text);
    const levels = [
      [ui.img_pass_1, ui.txt_pass_1],
      [ui.img_pass_2, ui.txt_pass_2],
      [ui.img_pass_3, ui.txt_pass_3],
    ];
    for (const [i, signs] of levels.entries()) {
      const grey = i + 1 !== strength;
      for (const sign of signs) set(sign, { grey, alpha: grey ? 0.6 : 1 });
    }
  }
}
