import { places } from '../scenes/kit/lorryShots';
import {
  type Action,
  act,
  dash,
  end,
  enter,
  fly,
  hide,
  inOrder,
  type Moment,
  note,
  open,
  pick,
  say,
  subtitle,
  wait,
} from './kit/actions';
import { story } from './kit/story';

const [select, create] = [391890, 391891];
const radio = 44307;

/** Breadth and height of the frames around those who stand before and behind; a shield counts as its bearer. */
const [shielded, near, far] = [
  [310, 410],
  [250, 410],
  [156, 280],
] as const;

/** Each recruit: who speaks for him, the name of his class in clips, his frame, and how he answers. */
const recruits = [
  { id: 44201, voice: 44311, name: 'tanke', frame: shielded, answer: '有。人都站着。' },
  { id: 44202, voice: 44312, name: 'cike', frame: far, answer: '有。门卡住了，马上不卡。' },
  { id: 44203, voice: 44313, name: 'kongzhizhe', frame: far, answer: '收到。你的频率偏了一点。' },
  { id: 44204, voice: 44314, name: 'leiting', frame: far, answer: '有！……太响了？' },
  { id: 44205, voice: 44315, name: 'nvqiangshou', frame: near, answer: '有。外面也有。' },
] as const;

const takePlace = ({ id, name }: (typeof recruits)[number]): Action => {
  const [x, z] = places[name];
  return enter(id, { x, z, facing: -x * 12 });
};

/** The player has tapped one of them, who picks up the radio; with his name he kicks the doors open. */
const chosen = ({ id, voice, name, frame, answer }: (typeof recruits)[number]): Moment[] => [
  pick(id, 'pick', ...frame),
  note({ id, cam: `createshowbackcam_${name}`, move: 'freeidle' }),
  [fly(`createshowcam_${name}`), [wait(0.5), act(id, 'answer')]],
  say(voice, answer),
  say(radio, '太好了！你叫什么？'),
  open(create),
  say(radio, '记下了，第一页。'),
  hide(...recruits.filter((other) => other.id !== id).map((other) => other.id)),
  [fly(`createkickdoorcam_${name}`), dash(id, 'to the doors', 'run'), [wait(0.45), act(id, 'kick')]],
  end(),
];

const choice: Moment = [open(select), ...recruits.map(chosen)];

/** A lorry has stopped at dusk, and a radio calls. Who answers is the player. */
export default story({ hideUI: true }, [
  ...recruits.map(takePlace),
  wait(0.6),
  say(radio, '这里是黎明前哨，有人吗？'),
  subtitle('谁来回答？', 2),
  // for whoever goes back, as often as he likes
  note({ node: inOrder([note({ node: '@next' }), say(radio, '……换个人说也行。'), choice]) }),
  choice,
]);
