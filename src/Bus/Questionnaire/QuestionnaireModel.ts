import type { vorlane_pt } from '#messages';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';

export type Question = vorlane_pt.Pt_answer_item;

/** The questionnaire as the server last told it. */
export class QuestionnaireModel {
  private questions: readonly Question[] = [];
  private questionnaireId = 0;

  getQuestionData(): readonly Question[] {
    return this.questions;
  }

  /** Puts the questions into the order in which they are asked. */
  setQuestionData(questions: readonly Question[]): void {
    this.questions = [...questions].sort((a, b) => a.id - b.id);
  }

  getQuestionId(): number {
    return this.questionnaireId;
  }
  setQuestionId(id: number): void {
    this.questionnaireId = id;
  }

  async reqQuestionnaireData(): Promise<Answer<vorlane_pt.Sc_10520001>> {
    const answer = await ask(10520001, { id: 1 });
    if (answer.ok) this.take(answer.data);
    return answer;
  }

  /** Takes over what a push or a reply brings. */
  take({ questionnaire_id, question }: vorlane_pt.Sc_10520001): void {
    this.setQuestionData(question);
    this.setQuestionId(questionnaire_id);
  }

  sendQuestionnaire(
    answer_list: readonly vorlane_pt.Pt_submit_answer[],
  ): Promise<Answer<vorlane_pt.Sc_10520002>> {
    return ask(10520002, { questionnaire_id: this.questionnaireId, answer_list: [...answer_list] });
  }
}
