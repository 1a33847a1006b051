import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { Toast } from '#src/core/utils/Toast';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { addTab } from '../CommonBg/addTab';
import { QuestionnaireConst } from './QuestionnaireConst';
import { type Question, QuestionnaireModel } from './QuestionnaireModel';
import { QuestionnaireUIView } from './UI/QuestionnaireUIView';

const { TAB_QUESTIONNAIRE_NAME, BUTTON_ID } = QuestionnaireConst;

/** Result of whoever asks for a questionnaire while there is none. */
const none = 2300;

/** Questions that the server puts to the player, as long as it wants to know. */
export class QuestionnaireModule implements AppModule {
  static readonly _name = 'questionnaire_m';
  private readonly model = new QuestionnaireModel();
  private isInited = false;

  start(): void {}

  initModule(): void {
    if (this.isInited) return;
    this.isInited = true;
    this.ListenQuestionNaireUpdate();
  }

  ListenQuestionNaireUpdate(): void {
    m.netMgr.tagLogOn(10520001, (isOk, push, code) => {
      if (isOk && push) {
        this.open(push);
        Toast.Show('问卷开启了！');
        return;
      }
      m.netMgr.showNetError(code);
      if (code !== none) return;
      m.main_m.lockBtnById(BUTTON_ID);
      Toast.Show('问卷关闭了！');
    });
  }

  async showQuestionnaireUIView(): Promise<void> {
    await m.common_tab.showETabViewByType(TAB_QUESTIONNAIRE_NAME, QuestionnaireUIView._name);
  }

  showQuestionnaireDot(): boolean {
    return this.showRedot();
  }

  /** Nobody is pressed to answer. */
  showRedot(): boolean {
    return false;
  }

  /** Asks whether there is one; true when there is. */
  async reqQuestionnaire(action?: (reply: vorlane_pt.Sc_10520001) => void): Promise<boolean> {
    const answer = await this.model.reqQuestionnaireData();
    if (answer.ok) {
      m.main_m.unLockBtnById(BUTTON_ID);
      action?.(answer.data);
    } else if (answer.code === none) {
      m.main_m.lockBtnById(BUTTON_ID);
      Toast.Show('已提交问卷，请在邮件查收奖励！');
    } else if (answer.timedOut) {
      explain(answer);
    }
    return answer.ok;
  }

  /** Hands in the answers; `action` runs once they are there. */
  async sendQuestionnaire(
    answers: readonly vorlane_pt.Pt_submit_answer[],
    action?: () => void,
  ): Promise<Answer<unknown>> {
    const answer = await this.model.sendQuestionnaire(answers);
    if (answer.ok) {
      Toast.Show(m.st.getLanguage(Language.QUESTIONNAIRE_SUBMIT_SUCCESS));
      void this.reqQuestionnaire();
      action?.();
    } else {
      explain(answer);
    }
    return answer;
  }

  getCurQuestionnaire(): readonly Question[] {
    return this.model.getQuestionData();
  }

  getCurQuestionnaireById(id: number): Question | undefined {
    return this.getCurQuestionnaire().findLast((question) => question.id === id);
  }

  getCurQuestionnaireIndexById(id: number): number {
    return this.getCurQuestionnaire().findIndex((question) => question.id === id);
  }

  private open(push: vorlane_pt.Sc_10520001): void {
    this.model.take(push);
    m.main_m.unLockBtnById(BUTTON_ID);
    if (m.common_tab.tabViewConfigMap.has(TAB_QUESTIONNAIRE_NAME)) return;
    const name = m.st.getLanguage(Language.QUESTIONNAIRE);
    addTab(TAB_QUESTIONNAIRE_NAME, QuestionnaireUIView, name, 'uiRes/main-view/survey.png');
  }
}

declare global {
  interface Registry {
    questionnaire_m: QuestionnaireModule;
  }
}
