import { type Button, realClock, set } from '#engine';
import { LoginViewLayout } from '#layouts/Scenes/login/LoginView';
import { LayerType } from '#src/Const/LayerType';
import type { GameServerEntry } from '#src/Torv/TorvCore/Net/AccountApi';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { GetUUID } from '#src/Torv/TorvCore/utils/CommonUtil';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { refuse, showTipsBigToSmall } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { EChannelId } from '../env/const';
import { cacheUsrNameAndPwd } from './accountCache';
import { fold, unfold } from './folding';
import { LoginForm } from './LoginForm';
import { leadOn } from './leadOn';
import { NoticeUIView } from './NoticeUIView';
import { defaultDigest } from './passwords';
import { RegistForm } from './RegistForm';
import { ServerListUIView } from './ServerListUIView';
import { ServerStatus, ServerStatusStrs, statusColors } from './ServerStatus';

/** Panels between which the player goes back and forth. */
export enum loginUIState {
  SELECT = 'select',
  LOGIN = 'login',
  REGIST = 'regist',
}

/** ms after which a button that waits for an answer can be pressed again. */
const enableTime = 3000;

/** The first screen: the player picks or creates an account, then enters a server. */
export class LoginUIView extends UIPanel<LoginViewLayout> {
  static readonly _name = 'LoginUIView';
  static readonly layout = LoginViewLayout;
  override layerType = LayerType.PageLayer;

  /** The panels that the back button leads to, the next one last. */
  states: loginUIState[] = [];
  curState = loginUIState.SELECT;
  selected_svr_id = 0;
  private loginForm!: LoginForm;
  private registForm!: RegistForm;
  /** What the player has asked for last: an answer that was overtaken opens nothing. */
  private readonly latest = new Latest();

  override onInit(): void {
    const { ui } = this;
    ui.bg.skin = m.login.bgSkin ?? '';
    ui.img_name.skin = m.login.gameNameImg;
    ui.btn_taptap.visible = m.env.isChannel(EChannelId.taptap);
    this.loginForm = new LoginForm(ui);
    this.registForm = new RegistForm(ui);
    leadOn([ui.nameInput, ui.pwdInput], ui.btn_login);
    leadOn([ui.txt_acc, ui.txt_pass, ui.txt_passed, ui.txt_email, ui.txt_phone, ui.txt_sfz], ui.btn_reg);

    ui.btn_openLogin.on('click', this.open, this, [loginUIState.LOGIN]);
    ui.btn_openReg.on('click', this.open, this, [loginUIState.REGIST]);
    ui.backBtn.on('click', this.back, this);
    ui.btn_account.on('click', this.showAccountSelect, this);
    ui.btn_login.on('click', this.login, this);
    ui.btn_regQuick.on('click', this.registQuick, this);
    ui.btn_reg.on('click', this.regist, this);
    ui.btn_quick.on('click', this.leaveForm, this);
    ui.selectedSvrBox.on('click', this.onSelectSvrBoxClick, this);
    ui.btn_enter.on('click', this.enter, this);
    ui.btn_notice.on('click', this.showNotice, this);
    ui.btn_taptap.on('click', m.env.openTapTap, m.env);
    this.showAccountSelect();
  }

  override onShow(): void {
    super.onShow();
    this.buttonEnable(this.ui.btn_enter, true);
  }

  override onUpdateUI(server?: GameServerEntry): void {
    this.showSvrChoose(server);
  }

  /** Shows the server to enter. Without one the player has to choose an account first. */
  showSvrChoose(server?: GameServerEntry): void {
    if (!server) {
      this.showAccountSelect();
      return;
    }
    this.latest.end();
    fold(this.ui.view_selectAccount, false);
    this.hideloginPanel();
    this.hideRegPanel();
    this.ui.backBtn.visible = false;
    this.ui.chooseSev.visible = true;
    this.updateCurSvr(server);
    m.login.proxy.reqNotice((notice) => openWith(NoticeUIView, notice), true);
  }

  updateCurSvr(server?: GameServerEntry): void {
    const { btn_enter, clip_state, svrName, svrState } = this.ui;
    this.buttonEnable(btn_enter, server !== undefined, false);
    if (!server) return;
    const lamp = ServerStatus.getEStatus(server.status);
    this.selected_svr_id = server.game_server_id;
    clip_state.index = lamp;
    svrName.text = server.name;
    set(svrState, { text: ServerStatusStrs[server.status] ?? '', color: statusColors[lamp] });
  }

  /** Opens the login form by itself, for a player whose login no longer holds. */
  askAgain(): void {
    this.showAccountSelect();
    this.open(loginUIState.LOGIN);
  }

  showLoginPanel(): void {
    this.loginForm.fillLast();
    this.buttonEnable(this.ui.btn_login, true);
    this.buttonEnable(this.ui.btn_regQuick, true);
    this.showloginPanelTween();
  }

  showRegistPanel(): void {
    this.hideloginPanel(false);
    this.buttonEnable(this.ui.btn_reg, true);
    this.showRegistPanelTween();
  }

  showloginPanelTween(onOpen?: () => void): void {
    unfold(this.ui.loginPanel, onOpen);
  }

  showRegistPanelTween(onOpen?: () => void): void {
    unfold(this.ui.regPanel, onOpen);
  }

  hideloginPanel(isTween?: boolean, onClosed?: () => void): void {
    fold(this.ui.loginPanel, isTween, onClosed);
  }

  hideRegPanel(isTween?: boolean, onClosed?: () => void): void {
    fold(this.ui.regPanel, isTween, onClosed);
  }

  /** A button that is disabled while an answer is awaited comes back by itself. */
  buttonEnable(button: Button, enable = false, autoEnable = true): void {
    button.disabled = !enable;
    realClock.clear(button, this.enableAgain);
    if (!enable && autoEnable) realClock.once(enableTime, button, this.enableAgain, button);
  }

  onSelectSvrBoxClick(): void {
    void m.uiMgr.showUI(ServerListUIView);
  }

  private readonly enableAgain = (button: Button): void => {
    if (this.isShow()) button.disabled = false;
  };

  /** Begins anew with the choice of an account. */
  private showAccountSelect(): void {
    this.states = [];
    this.ui.chooseSev.visible = false;
    this.change(loginUIState.SELECT);
  }

  private open(state: loginUIState): void {
    this.states.push(this.curState);
    this.change(state);
  }

  private back(): void {
    this.change(this.states.pop() ?? loginUIState.SELECT);
  }

  private change(state: loginUIState): void {
    const { view_selectAccount, backBtn } = this.ui;
    this.latest.end();
    this.curState = state;
    backBtn.visible = state !== loginUIState.SELECT;
    if (state === loginUIState.SELECT) {
      this.hideloginPanel();
      this.hideRegPanel();
      unfold(view_selectAccount);
      return;
    }
    fold(view_selectAccount);
    if (state === loginUIState.LOGIN) this.showLoginPanel();
    else this.showRegistPanel();
  }

  private login(): void {
    const { name, digest } = this.loginForm;
    if (!digest || !name) {
      showTipsBigToSmall(digest ? '请输入账号' : '请输入密码', 30, true);
      return;
    }
    cacheUsrNameAndPwd({ name, digest });
    this.buttonEnable(this.ui.btn_login);
    const matters = this.latest.begin();
    m.login.loginPlatform(name, digest, (server) => {
      if (!matters()) return;
      this.buttonEnable(this.ui.btn_login, true);
      if (server) this.showSvrChoose(server);
    });
  }

  /** Registers an account under a name drawn by lot, which the player then logs in with. */
  private registQuick(): void {
    const account = { name: GetUUID(10, 16), digest: defaultDigest };
    cacheUsrNameAndPwd(account);
    this.buttonEnable(this.ui.btn_regQuick);
    const matters = this.latest.begin();
    m.login.registAccount(account.name, account.digest, (isOk) => {
      if (!matters()) return;
      this.buttonEnable(this.ui.btn_regQuick, true);
      if (!isOk) return;
      this.loginForm.fill(account);
      console.log(account.name);
    });
  }

  /** Spares the player the form: he gets an account by lot, ready to log in with. */
  private leaveForm(): void {
    this.hideRegPanel();
    this.open(loginUIState.LOGIN);
    this.registQuick();
  }

  /** Registers the account of the form, and logs in to it at once. */
  private regist(): void {
    const account = this.registForm.read();
    if (!account) return;
    const { name, digest } = account;
    const { btn_reg } = this.ui;
    cacheUsrNameAndPwd(account);
    this.buttonEnable(btn_reg);
    const matters = this.latest.begin();
    m.login.registAccount(name, digest, (isOk, isTaken) => {
      if (!matters()) return;
      this.buttonEnable(btn_reg, true);
      if (isTaken) this.registForm.showTaken();
      if (!isOk) {
        this.showRegistPanelTween();
        return;
      }
      m.login.loginPlatform(name, digest, (server) => {
        if (!matters()) return;
        if (server) this.showSvrChoose(server);
        else this.change(loginUIState.LOGIN);
      });
    });
  }

  private enter(): void {
    if (!m.login.cache.isSevOpen) {
      refuse('服务器未开启');
      return;
    }
    this.buttonEnable(this.ui.btn_enter);
    m.uiMgr.hideUI(LoginUIView);
    m.login.connectSev(this.selected_svr_id);
  }

  private async showNotice(): Promise<void> {
    await m.uiMgr.showUI(NoticeUIView);
    m.login.proxy.reqNotice((notice) => m.uiMgr.updateUI(NoticeUIView, notice));
  }
}

declare global {
  interface Views {
    LoginUIView: LoginUIView;
  }
}
