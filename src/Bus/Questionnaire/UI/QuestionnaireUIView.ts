import { Box, Image, Label, type Node, realClock, set, TextInput, tween } from '#engine';
import { QuestionnaireViewLayout } from '#layouts/Scenes/Questionnaire/QuestionnaireView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { QuestionType } from '#src/Const/QuestionType';
import { Toast } from '#src/core/utils/Toast';
import { format } from '#src/Torv/TorvCore/utils/format';
import { toChineseNum } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { busy } from '../../Common/touch/busy';
import { outlastTap } from '../../Common/touch/outlastTap';
import { AnswerSheet } from '../AnswerSheet';
import type { Question } from '../QuestionnaireModel';
import { answerColor, Radios, Ticks } from './choices';

const { gene, common2, questionnaire } = ResConfig.engineUIRes.atlas;

/** Between a title and its answers. */
const titleGap = 12;
const inputSkin = { skin: 'uiRes/Questionnaire/ty_input_content_02.png', grid: '9,8,7,6' };
/** ms */
const scrollTime = 250;

/** The questionnaire: each question takes the room that it needs. */
export class QuestionnaireUIView extends UIPanel<QuestionnaireViewLayout> {
  static readonly _name = 'QuestionnaireUIView';
  static readonly layout = QuestionnaireViewLayout;
  static readonly ress = [gene, common2, questionnaire];
  override layerType = LayerType.UseCommonTabViewLayer;
  private sheet = new AnswerSheet();
  private cells = new Map<number, Node>();

  override afterInit(): void {
    this.ui.submitBtn.on('click', this.QuestionSend, this);
  }

  /** Begins with an empty sheet. */
  override afterShow(): void {
    super.afterShow();
    const { quesVbox, v_panel } = this.ui;
    for (const cell of this.cells.values()) cell.destroy();
    this.sheet = new AnswerSheet();
    this.cells = new Map();
    for (const question of this.questions) {
      const cell = this.createCell(question);
      if (cell) this.cells.set(question.id, quesVbox.addChild(cell));
    }
    v_panel.scrollBar.value = 0;
    this.talk();
  }

  private get questions(): readonly Question[] {
    return m.questionnaire_m.getCurQuestionnaire();
  }

  /** Hands the answers in, or shows what is missing. */
  private QuestionSend(): void {
    const { questions, sheet } = this;
    const fault = sheet.findFault(questions);
    if (fault) {
      const open = sheet.list.length < questions.length && sheet.findOpen(questions);
      if (open) this.scrollTo(this.cells.get(open.id)?.y ?? 0);
      Toast.showWarn(fault);
      return;
    }
    const leave = (): void => {
      m.common_tab.hideETabView();
      // what lies below is not meant
      outlastTap();
    };
    void busy(this.ui.submitBtn, () => m.questionnaire_m.sendQuestionnaire(sheet.list, leave));
  }

  /** Nothing for kinds that the page doesn't know. */
  private createCell(question: Question): Box | undefined {
    switch (question.type) {
      case QuestionType.SINGLE:
        return this.createSingleQues(question);
      case QuestionType.MULTI:
        return this.createMultiQues(question);
      case QuestionType.BLANK:
        return this.createBlankQues(question);
      default:
        return undefined;
    }
  }

  private createSingleQues({ id, title, answer, default_index }: Question): Box {
    const radios = new Radios(answer, (place) => {
      const isFirst = !this.sheet.get(id);
      const choice = answer[place];
      this.write(id, choice ? [choice.index] : []);
      if (isFirst && choice?.id) this.showNext();
    });
    const cell = cellOf(title, 79, radios);
    if (default_index) radios.select(default_index);
    return cell;
  }

  private createMultiQues({ id, title, answer, max_choose_num }: Question): Box {
    const accepts = (already: number): boolean => {
      // the first tick always holds: a wrong limit shows when the answers are handed in
      if (already === 0 || already < max_choose_num) return true;
      Toast.showWarn(format(m.st.getLanguage(Language.QUESTIONNAIRE_SELECT_OVER), max_choose_num));
      return false;
    };
    const ticks = new Ticks(answer, accepts, (places) =>
      this.write(
        id,
        places.flatMap((place) => answer[place]?.index ?? []),
      ),
    );
    return cellOf(title, 79, ticks);
  }

  private createBlankQues({ id, title }: Question): Box {
    const blank = set(new Box(), { width: 600, height: 140 });
    blank.addChild(set(new Image(), { ...inputSkin, width: 600, height: 140 }));
    const input = blank.addChild(
      set(new TextInput(), {
        name: '_input',
        x: 38,
        y: 4,
        width: 524,
        height: 132,
        fontSize: 28,
        color: answerColor,
        valign: 'middle',
        multiline: true,
        wordWrap: true,
        leading: 5,
      }),
    );
    // a tap beside the field, also on the button that hands in, ends the typing first
    input.on('blur', () => this.write(id, [], input.text), this);
    return cellOf(title, 25, blank);
  }

  private write(question: number, choices: readonly string[], words?: string): void {
    this.sheet.write(question, choices, words);
    this.talk();
  }

  /** Brings the next open question into sight, if it isn't there already. */
  private showNext(): void {
    const open = this.sheet.findOpen(this.questions);
    const cell = open && this.cells.get(open.id);
    if (!cell) return;
    const { v_panel } = this.ui;
    const hidden = cell.y + cell.height - v_panel.height;
    if (hidden > v_panel.scrollBar.value) this.scrollTo(Math.min(cell.y, hidden));
  }

  private scrollTo(place: number): void {
    const { scrollBar } = this.ui.v_panel;
    scrollBar.stop();
    const value = Math.min(scrollBar.max, place);
    tween.to(scrollBar, { value }, scrollTime, { clock: realClock, coverBefore: true });
  }

  /** The radio operator counts along. */
  private talk(): void {
    const { questions, sheet } = this;
    const left = questions.filter((question) => sheet.findOpen([question])).length;
    const several = left === 2 ? '两' : toChineseNum(left);
    if (left === 0) this.ui.says.text = '满满一页！\n快给我看看。';
    else if (left === questions.length) this.ui.says.text = `就${several}个问题！\n都记本子上。`;
    else this.ui.says.text = `记下了！\n还剩${several}个。`;
  }
}

/** A question, with the answers below however many lines it has. */
function cellOf(title: string, x: number, answers: Node): Box {
  const cell = new Box();
  const label = set(new Label(), {
    name: 'lab_question_title',
    x: 19,
    width: 612,
    wordWrap: true,
    leading: 6,
    fontSize: 28,
    color: Colors.WHITE_BRIGHT,
    text: title,
  });
  cell.addChild(label);
  cell.addChild(set(answers, { x, y: label.height + titleGap }));
  cell.height = label.height + titleGap + answers.height + 15;
  return cell;
}
