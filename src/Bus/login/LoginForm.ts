import { type PointerInfo, stage } from '#engine';
import type { LoginViewLayout } from '#layouts/Scenes/login/LoginView';
import { type KnownAccount, readAccounts, readLastAccount } from './accountCache';
import { digestOf } from './passwords';

/** Rows of the account list that show at once, half a one to tell of more, and the length of one with its gap. */
const mostRows = 3.5;
const rowLength = 82;

/** Stands for a password that nobody has typed. */
const maskedPassword = '••••••••';

/** Name and password of the login, and under the name the accounts known on this device. */
export class LoginForm {
  /** What the list under the name shows. */
  private cacheAccountData: readonly KnownAccount[] = [];
  /** Digest of the password that belongs to the filled name, until one of them is edited. */
  private remembered: string | undefined;
  private readonly passwordPrompt: string;

  constructor(private readonly ui: LoginViewLayout) {
    const { nameInput, pwdInput, accountList } = ui;
    this.passwordPrompt = pwdInput.prompt;
    nameInput.on('input', this.forget, this);
    pwdInput.on('input', this.forget, this);
    nameInput.on('focus', this.openList, this);
    pwdInput.on('focus', this.closeList, this);
    accountList.selectHandler = (index) => this.onAccountListItemClick(index);
  }

  get name(): string {
    return this.ui.nameInput.text;
  }

  /** What is sent for the password; absent while there is none. */
  get digest(): string | undefined {
    const { text } = this.ui.pwdInput;
    return this.remembered ?? (text === '' ? undefined : digestOf(text));
  }

  fill({ name, digest }: KnownAccount): void {
    const { nameInput, pwdInput } = this.ui;
    nameInput.text = name;
    pwdInput.text = '';
    pwdInput.prompt = maskedPassword;
    this.remembered = digest;
  }

  fillLast(): void {
    const account = readLastAccount();
    if (account) this.fill(account);
  }

  onAccountListItemClick(index: number): void {
    const account = this.cacheAccountData[index];
    if (account) this.fill(account);
    this.closeList();
  }

  private forget(): void {
    this.remembered = undefined;
    this.ui.pwdInput.prompt = this.passwordPrompt;
  }

  private openList(): void {
    const { accountListBox, accountList } = this.ui;
    this.cacheAccountData = readAccounts();
    if (this.cacheAccountData.length === 0) return;
    accountList.fill(this.cacheAccountData.map(({ name }) => ({ accountLabel: name })));
    accountListBox.height = Math.min(mostRows, this.cacheAccountData.length) * rowLength + 6;
    accountList.selectEnable = true;
    accountListBox.visible = true;
    stage.on('click', this.closeByTap, this);
  }

  private closeByTap({ target }: PointerInfo): void {
    if (target !== this.ui.nameInput) this.closeList();
  }

  private closeList(): void {
    const { accountListBox, accountList } = this.ui;
    accountListBox.visible = false;
    accountList.selectEnable = false;
    accountList.clearSelection();
    stage.off('click', this.closeByTap, this);
  }
}
