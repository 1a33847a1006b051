import type { FightSound } from './sounds';

/** What is heard when it strikes, when it does what it does best, and when it falls. */
type Voice = readonly [blow: FightSound, skill: FightSound, fall: FightSound];

/** How a body stands, walks and fights; how strong it is stands in the monsters' own rows. */
interface Body {
  /** Its class, and its model, which has a row of the same number. */
  readonly id: number;
  readonly model: string;
  readonly name: string;
  /** Kind of fighter: heavy, quick, or from afar. */
  readonly type: 1 | 2 | 5;
  readonly radius: number;
  readonly speed: number;
  readonly skills: readonly number[];
  readonly passives?: readonly number[];
  readonly voice: Voice;
}

type Rest = Pick<Body, 'type' | 'radius' | 'speed' | 'skills' | 'passives' | 'voice'>;
const body = (id: number, model: string, name: string, rest: Rest): Body => ({ id, model, name, ...rest });

/** All that the road's people have become: slow, heavy, and with something to do. */
const boss = (id: number, model: string, name: string, skill: number, rest: Partial<Rest> = {}): Body =>
  body(id, model, name, {
    type: 1,
    radius: 1.2,
    speed: 2,
    skills: [941, skill],
    passives: [972],
    voice: ['stomp', 'shift_bell', 'roar'],
    ...rest,
  });

/** Bodies that monsters borrow. */
export const bodies = {
  walker: body(1001, 'walker', '游尸', {
    type: 2,
    radius: 0.5,
    speed: 2,
    skills: [903],
    voice: ['claw', 'moan', 'moan'],
  }),
  hound: body(1002, 'hound', '变异犬', {
    type: 2,
    radius: 0.5,
    speed: 4,
    skills: [901],
    voice: ['snap', 'howl', 'howl'],
  }),
  brute: body(1003, 'brute', '辐射巨怪', {
    type: 1,
    radius: 1.2,
    speed: 2,
    skills: [904, 935],
    voice: ['stomp', 'roar', 'roar'],
  }),
  stinger: body(1004, 'stinger', '毒尾蝎', {
    type: 2,
    radius: 0.8,
    speed: 3,
    skills: [905],
    voice: ['clack', 'hiss', 'hiss'],
  }),
  sentry: body(1005, 'sentry', '哨戒机', {
    type: 5,
    radius: 0.6,
    speed: 3,
    skills: [906, 936],
    voice: ['bolts', 'alarm', 'breakdown'],
  }),
  lightsOut: body(1006, 'lights_out', '熄灯人', {
    type: 5,
    radius: 0.5,
    speed: 4,
    skills: [916, 937],
    voice: ['sting', 'hiss', 'fall'],
  }),
  rat: body(1007, 'rat', '变异鼠', {
    type: 2,
    radius: 0.4,
    speed: 5,
    skills: [908],
    voice: ['squeal', 'squeal', 'squeal'],
  }),
  crab: body(1008, 'crab', '变异蟹', {
    type: 1,
    radius: 0.8,
    speed: 2.5,
    skills: [907],
    passives: [938],
    voice: ['clack', 'hiss', 'clack'],
  }),
  security: body(1009, 'security', '腐化保安', {
    type: 1,
    radius: 0.6,
    speed: 3,
    skills: [909, 931],
    voice: ['claw', 'moan', 'moan'],
  }),
  porter: body(1010, 'porter', '腐化搬运工', {
    type: 1,
    radius: 0.8,
    speed: 2,
    skills: [910, 932],
    voice: ['stomp', 'roar', 'moan'],
  }),
  carrier: body(1011, 'carrier', '腐化送水工', {
    type: 5,
    radius: 0.6,
    speed: 2.5,
    skills: [911, 933],
    voice: ['hiss', 'moan', 'moan'],
  }),
  patrol: body(1012, 'patrol', '腐化巡逻兵', {
    type: 5,
    radius: 0.5,
    speed: 3,
    skills: [912, 934],
    voice: ['shot', 'double_shot', 'moan'],
  }),
  sweeper: body(1013, 'sweeper', '清扫机', {
    type: 2,
    radius: 0.6,
    speed: 3.5,
    skills: [913],
    voice: ['scrape', 'scrape', 'breakdown'],
  }),
  loader: body(1014, 'loader', '搬运机', {
    type: 1,
    radius: 0.8,
    speed: 2,
    skills: [914],
    voice: ['stomp', 'scrape', 'breakdown'],
  }),
  welder: body(1015, 'welder', '焊接机', {
    type: 2,
    radius: 0.6,
    speed: 3,
    skills: [915],
    voice: ['spark', 'spark', 'breakdown'],
  }),

  keeper: boss(1021, 'keeper', '看守', 951),
  driver: boss(1022, 'driver', '司机', 952, { speed: 2.5 }),
  pilot: boss(1023, 'pilot', '引水员', 953),
  meterReader: boss(1024, 'meter_reader', '抄表员', 954),
  forester: boss(1025, 'forester', '护林员', 955, { passives: [971] }),
  surveyor: boss(1026, 'surveyor', '勘测队长', 956),
  teacher: boss(1027, 'teacher', '班主任', 957),
  marshaller: boss(1028, 'marshaller', '引导机', 958, {
    type: 5,
    skills: [942, 958],
    voice: ['bolts', 'shift_bell', 'breakdown'],
  }),
  wenDi: boss(1029, 'wen_di', '温笛', 959, {
    type: 5,
    radius: 0.6,
    speed: 4,
    skills: [943, 959],
    voice: ['sting', 'shift_bell', 'fall'],
  }),
  purser: boss(1030, 'purser', '乘务长', 960),
  latecomer: boss(1031, 'latecomer', '迟到的人', 961, { speed: 4 }),
} satisfies Record<string, Body>;
export type BodyName = keyof typeof bodies;

/** What a monster's own row says of its body. */
export function borrowed(name: BodyName) {
  const { id, model } = bodies[name];
  return { profession: id, headicon: `head_${model}.png` };
}
