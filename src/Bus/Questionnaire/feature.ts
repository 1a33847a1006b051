import type { Feature } from '#src/features';
import { QuestionnaireModule } from './QuestionnaireModule';

export default {
  modules: [QuestionnaireModule],
  afterLogin: { 'questionnaire_m.initModule': () => m.questionnaire_m.initModule() },
} satisfies Feature;
