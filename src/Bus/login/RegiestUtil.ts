import { type Label, type Node, set } from '#engine';

/** Where the result of a check shows beside its field. */
export interface CheckSigns {
  /** Tick of a value that passed. */
  readonly ok: Pick<Node, 'visible'>;
  /** Says what is wrong. */
  readonly tip?: Pick<Label, 'text' | 'visible'>;
}

const asciiSigns = /[!-/:-@[-`{-~]/;
const otherSigns = /[·！￥…（）—《》？：“”【】、；‘，。]/;

const word = '[A-Za-z0-9_-]+';
const email = new RegExp(`^${word}@${word}(\\.${word})+$`);
const mobileNumber = /^1[3-9]\d{9}$/;

const monthAndDay = '(0[1-9]|1[0-2])(0[1-9]|[12]\\d|3[01])';
const oldIdentity = new RegExp(`^[1-9]\\d{5}\\d{2}${monthAndDay}\\d{3}$`);
const identity = new RegExp(`^[1-9]\\d{5}(18|19|[23]\\d)\\d{2}${monthAndDay}\\d{3}[\\dXx]$`);

/** Checks the fields of the registration. Each check shows its result, and gives the message when there is one. */
export class RegiestUtil {
  static checkAcc(account: string, signs: CheckSigns): string | undefined {
    const isOk =
      account.length >= 6 && !/\s/.test(account) && !asciiSigns.test(account) && !otherSigns.test(account);
    return RegiestUtil.showCheck(isOk, '账号格式不正确！', signs);
  }

  static checkPwd(password: string, signs: CheckSigns): string | undefined {
    return RegiestUtil.showCheck(RegiestUtil.strengthOf(password) > 0, '密码长度不对！', signs);
  }

  static checkPwded(password: string, repeated: string, signs: CheckSigns): string | undefined {
    return RegiestUtil.showCheck(password !== '' && password === repeated, '两次输入密码不一致！', signs);
  }

  static checkEmail(address: string, signs: CheckSigns): string | undefined {
    return RegiestUtil.showCheck(email.test(address), '邮箱格式不正确！', signs);
  }

  static checkPhone(phone: string, signs: CheckSigns): string | undefined {
    return RegiestUtil.showCheck(mobileNumber.test(phone), '手机号码格式不正确！', signs);
  }

  static checkSFZ(id: string, signs: CheckSigns): string | undefined {
    return RegiestUtil.showCheck(oldIdentity.test(id) || identity.test(id), '身份证号码格式不正确！', signs);
  }

  static showCheck(isOk: boolean, message: string, { ok, tip }: CheckSigns): string | undefined {
    ok.visible = isOk;
    if (tip) set(tip, { text: message, visible: !isOk });
    return isOk ? undefined : message;
  }

  /** 0 for a length that isn't allowed, else 1 to 3 by length and kinds of characters. */
  static strengthOf(password: string): 0 | 1 | 2 | 3 {
    if (password.length < 6 || password.length > 16) return 0;
    if (password.length < 8) return 1;
    const kinds = [/[a-z]/, /\d/, /[A-Z]/, /[^a-zA-Z\d]/].filter((kind) => kind.test(password)).length;
    return kinds >= 3 ? 3 : kinds === 2 ? 2 : 1;
  }
}
