import type { Payload, vorlane_pt } from '#messages';
import { QuestionnaireConst } from '#src/Bus/Questionnaire/QuestionnaireConst';
import { QuestionType } from '#src/Const/QuestionType';
import { survey } from '../../content/people/survey';
import { diamonds, samples } from '../../content/tables/kit/goods';
import { letters } from '../../content/tables/kit/letters';
import { pack } from '../../content/tables/kit/offers';
import { type Campaign, ownWeeks, runOf } from '../common/campaigns';
import { post } from '../common/letters';
import { isTaken, take } from '../common/offers';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

interface Answer {
  /** Codes of what was chosen. */
  readonly chosen: readonly string[];
  readonly words: string;
}

declare module '../game/part' {
  interface PlayerParts {
    survey: {
      /** When the player could answer first, in seconds since 1970; 0 before. */
      since: number;
      /** His last answers, by question. */
      answers: Record<string, Answer>;
    };
  }
}

const surveyOf = part('survey', { since: 0, answers: {} });

const questionnaire_id = 1;
const answered = 'survey';
/** What lies in the letter that thanks for the answers. */
const thanks = { items: [[diamonds, 50] as const, pack(samples, 30)] };

/** Who has been shown the survey since he came. */
const shown = new WeakSet<Client>();

const campaign: Campaign = {
  id: 12,
  level: 25,
  runs: ownWeeks(surveyOf),

  greet(client) {
    if (!isOpen(client)) return;
    shown.add(client);
    client.push(10520001, { questionnaire_id, question: questions() });
  },

  settle(client, since) {
    if (shown.delete(client) && !isTaken(client, answered, { run: since })) {
      client.push(10520001, { res: { result: ErrorCode.NO_SURVEY }, question: [] });
    }
  },
};

/** The radio operator's questions, to everybody once. */
export default {
  campaigns: [campaign],

  handlers: {
    10520001: (_, client) => {
      if (!isOpen(client)) throw new Refusal(ErrorCode.NO_SURVEY);
      return { questionnaire_id, question: questions() };
    },

    10520002: (request, client) => {
      const run = runOf(client, campaign);
      if (!run || request.questionnaire_id !== questionnaire_id) throw new Refusal(ErrorCode.NO_SURVEY);
      if (!survey.every((question) => isAnswer(question, answerTo(request, question.id)))) {
        throw new Refusal(ErrorCode.BAD_REQUEST);
      }
      // whoever sends them again has not heard that they came
      if (!take(client, answered, { run: run.since }, true, {})) return {};
      surveyOf(client.player).answers = Object.fromEntries(
        request.answer_list.map(({ id, answer, advise }) => [id, { chosen: answer, words: advise }]),
      );
      post(client.game, client.player.role_id, { config_id: letters.survey, goods: thanks });
      return {};
    },
  },
} satisfies Feature;

function isOpen(client: Client): boolean {
  const run = runOf(client, campaign);
  return run !== undefined && !isTaken(client, answered, { run: run.since });
}

const questions = (): Payload<vorlane_pt.Pt_answer_item>[] =>
  survey.map((question) => ({ ...question, answer: [...question.answer], default_index: 0 }));

const answerTo = ({ answer_list }: vorlane_pt.Cs_10520002, question: number) =>
  answer_list.find(({ id }) => id === question);

function isAnswer(
  { type, answer: choices, max_choose_num }: (typeof survey)[number],
  given: vorlane_pt.Pt_submit_answer | undefined,
): boolean {
  if (!given) return false;
  const { answer, advise } = given;
  if (type === QuestionType.BLANK) {
    return answer.length === 0 && advise !== '' && advise.length <= QuestionnaireConst.MAX_TEXT;
  }
  const most = type === QuestionType.MULTI ? max_choose_num : 1;
  const isKnown = answer.every((code) => choices.some(({ index }) => index === code));
  return advise === '' && isKnown && answer.length > 0 && new Set(answer).size <= most;
}
