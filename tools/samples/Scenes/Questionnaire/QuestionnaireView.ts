import { Box, Image, Label, type Node, set } from '#engine';
import { inFrame } from '../../kit/frame';
import { loadPictures } from '../../kit/show';

const pictures = {
  radio: 'uiRes/Questionnaire/img_tick_a.png',
  input: 'uiRes/Questionnaire/ty_input_content_02.png',
  box: 'uiRes/common2/ty_check_list.png',
  tick: 'uiRes/gene/img_select_01.png',
} as const;

const answers = '#7897C2';

const text = (words: string, x: number, y: number, fontSize: number, color: string) =>
  set(new Label(), { text: words, x, y, fontSize, color });

/** A question, and what stands under it. */
function question(title: string, height: number, parts: readonly Node[]): Node {
  const cell = set(new Box(), { width: 650, height: height + 52 });
  cell.addChild(text(title, 19, 0, 28, '#ffffff'));
  for (const part of parts) cell.addChild(part);
  return cell;
}

function choices(options: readonly string[], chosen: number): Node[] {
  return options.flatMap((option, i) => {
    const y = 52 + i * 46;
    const frame = set(new Box(), {
      x: 79,
      y,
      width: 36,
      height: 36,
      clip: { x: 0, y: 0, width: 36, height: 36 },
    });
    frame.addChild(set(new Image(), { skin: pictures.radio, y: i === chosen ? -72 : 0 }));
    return [frame, text(option, 131, y + 1, 26, i === chosen ? '#ffffff' : answers)];
  });
}

function ticks(options: readonly string[], ticked: readonly number[]): Node[] {
  return options.flatMap((option, i) => {
    const [x, y] = [79 + (i % 2) * 270, 52 + Math.floor(i / 2) * 60];
    const isTicked = ticked.includes(i);
    const parts: Node[] = [
      set(new Image(), { skin: pictures.box, x, y, width: 35, height: 35, grid: '4,4,7,4' }),
      text(option, x + 52, y + 4, 22, isTicked ? '#ffffff' : answers),
    ];
    return isTicked ? [...parts, set(new Image(), { skin: pictures.tick, x, y })] : parts;
  });
}

export default async function sample(): Promise<Node> {
  await loadPictures(pictures);
  const view = await inFrame(
    'Scenes/Questionnaire/QuestionnaireView.scene',
    '问卷调查',
    [['问卷调查', 'main-view/survey']],
    { says: '就五个问题！\n都记本子上。' },
  );
  const field = set(new Image(), {
    skin: pictures.input,
    x: 25,
    y: 52,
    width: 600,
    height: 140,
    grid: '9,8,7,6',
  });
  const cells = [
    question(
      '1. 今天回来的时候，感觉怎么样？',
      138,
      choices(['打赢了，腿还软', '输了一场，人都在', '一直在喝汤'], 1),
    ),
    question(
      '2. 哪里还想多去几次？（最多选2项）',
      112,
      ticks(['变种危楼', '丧尸巢穴', '猎荒战役', '竞技场'], [0, 2]),
    ),
    question('3. 有什么话，想让全前哨听见？', 150, [field, text('晚饭能不能多放点盐', 63, 92, 28, answers)]),
  ];
  cells.push(question('4. 再给老铁两天，你愿意等吗？', 138, choices(['等', '等，但要看着他修'], 0)));
  const column = view.findDeep('quesVbox');
  for (const cell of cells) column?.addChild(cell);
  return view;
}
