import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { QuestionType } from '#src/Const/QuestionType';
import { format } from '#src/Torv/TorvCore/utils/format';
import { QuestionnaireConst } from './QuestionnaireConst';
import type { Question } from './QuestionnaireModel';

type Answer = Pick<vorlane_pt.Pt_submit_answer, 'id' | 'answer' | 'advise'>;

/** What the player has answered, in the order in which he first did. */
export class AnswerSheet {
  private readonly answers = new Map<number, Answer>();

  get list(): Answer[] {
    return [...this.answers.values()];
  }

  get(question: number): Answer | undefined {
    return this.answers.get(question);
  }

  /** Codes of what is chosen, or the player's own words. */
  write(id: number, answer: readonly string[], advise = ''): void {
    this.answers.set(id, { id, answer: [...answer], advise });
  }

  /** The first of these questions that has no answer yet; while there is one, not all are answered. */
  findOpen(questions: readonly Question[]): Question | undefined {
    return questions.find(({ id, type }) => {
      const answer = this.answers.get(id);
      return !answer || (type === QuestionType.BLANK && answer.advise === '');
    });
  }

  /** What is wrong with the answers, as the player reads it. */
  findFault(questions: readonly Question[]): string | undefined {
    const text = (id: number): string => m.st.getLanguage(id);
    if (this.answers.size === 0 || this.answers.size < questions.length) {
      return text(Language.QUESTIONNAIRE_NOT_ALL);
    }
    for (const { id, answer, advise } of this.answers.values()) {
      const question = questions.find((one) => one.id === id);
      if (!question) return text(Language.QUESTIONNAIRE_NOT_ALL);
      const name = format(text(Language.QUESTIONNAIRE_ID), id);
      const { type, max_choose_num } = question;
      if (type === QuestionType.BLANK) {
        const { MAX_TEXT } = QuestionnaireConst;
        if (advise === '') return name + text(Language.QUESTIONNAIRE_NOT_FILL);
        if (advise.length > MAX_TEXT) {
          return name + format(text(Language.QUESTIONNAIRE_TEXT_LIMIT), MAX_TEXT);
        }
      } else if (type === QuestionType.MULTI && answer.length > max_choose_num) {
        return name + format(text(Language.QUESTIONNAIRE_SELECT_OVER), max_choose_num);
      } else if (answer.length === 0) {
        return format(text(Language.QUESTIONNAIRE_NOT_SELECT), id);
      }
    }
    return undefined;
  }
}
