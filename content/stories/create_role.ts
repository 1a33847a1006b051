import { act, end, enter, film, type Moment, note, open, pick, say, subtitle, wait } from './kit/actions';
import { story } from './kit/story';

const [select, create] = [391890, 391891];
const radio = 44301;

/** Each recruit: where he stands, and how he answers. */
const recruits = [
  { id: 44201, x: -3, z: 0.4, answer: '有。人都站着。' },
  { id: 44202, x: -1.5, z: -0.3, answer: '有。门卡住了，马上不卡。' },
  { id: 44203, x: 0, z: 0, answer: '收到。你的频率偏了一点。' },
  { id: 44204, x: 1.5, z: -0.3, answer: '有！……太响了？' },
  { id: 44205, x: 3, z: 0.4, answer: '有。外面也有。' },
];

/** The player has tapped one of them, who picks up the radio. */
const chosen = ({ id, answer }: (typeof recruits)[number]): Moment[] => [
  pick(id),
  note({ id, cam: 'back', move: 'idle' }),
  act(id, 'attack'),
  say(id, answer),
  say(radio, '太好了！你叫什么？'),
  open(create),
  say(radio, '记下了，第一页。'),
  end(),
];

/** A lorry has stopped at dusk, and a radio calls. Who answers is the player. */
export default story({ hideUI: true }, [
  ...recruits.map(({ id, x, z }) => enter(id, { x, z })),
  [film('still'), wait(0.5)],
  say(radio, '这里是黎明前哨，有人吗？'),
  subtitle('谁来回答？', 2),
  note({ node: '@next' }),
  [open(select), ...recruits.map(chosen)],
]);
