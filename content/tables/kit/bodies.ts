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

  dogKeeper: boss(1032, 'dog_keeper', '养犬人', 951),
  canteenCook: boss(1033, 'canteen_cook', '打饭师傅', 951),
  hiredDriver: boss(1034, 'hired_driver', '代驾', 951),
  craneDriver: boss(1035, 'crane_driver', '吊车工', 951),

  gatekeeper: boss(1041, 'gatekeeper', '门卫', 951),
  trafficPolice: boss(1042, 'traffic_police', '交警', 960),
  referee: boss(1043, 'referee', '裁判', 957),
  headCook: boss(1044, 'head_cook', '厨师长', 951),
  gardener: boss(1045, 'gardener', '花匠', 955, { passives: [971] }),
  lifeguard: boss(1046, 'lifeguard', '救生员', 953),
  photographer: boss(1047, 'photographer', '摄影师', 954),
  landlord: boss(1048, 'landlord', '房东', 954),
  barber: boss(1049, 'barber', '理发师', 956),
  watchmaker: boss(1050, 'watchmaker', '修表匠', 960),
  pianoTeacher: boss(1051, 'piano_teacher', '钢琴老师', 957),
  librarian: boss(1052, 'librarian', '图书管理员', 957),
  liftOperator: boss(1053, 'lift_operator', '电梯员', 960),
  cleaner: boss(1054, 'cleaner', '清洁工', 955),

  tailor: boss(1061, 'tailor', '裁缝', 961, { speed: 4 }),
  cobbler: boss(1062, 'cobbler', '修鞋匠', 955, { passives: [971] }),
  projectionist: boss(1063, 'projectionist', '放映员', 953),
  optometrist: boss(1064, 'optometrist', '验光师', 957),
  milkman: boss(1065, 'milkman', '送奶工', 955),
  locksmith: boss(1066, 'locksmith', '锁匠', 960),
  dishwasher: boss(1067, 'dishwasher', '洗碗工', 955),
  mover: boss(1068, 'mover', '搬家工', 961),
  vet: boss(1069, 'vet', '兽医', 956),
  weatherman: boss(1070, 'weatherman', '气象员', 954),
  weddingHost: boss(1071, 'wedding_host', '司仪', 957),
  sportsTeacher: boss(1072, 'sports_teacher', '体育老师', 961),
  announcer: boss(1073, 'announcer', '播音员', 953),
  nightTailor: boss(1081, 'night_tailor', '夜班裁缝', 961, { speed: 4 }),
  nightCobbler: boss(1082, 'night_cobbler', '夜班修鞋匠', 955, { passives: [971] }),
  nightProjectionist: boss(1083, 'night_projectionist', '夜班放映员', 953),
  nightOptometrist: boss(1084, 'night_optometrist', '夜班验光师', 957),
  nightMilkman: boss(1085, 'night_milkman', '夜班送奶工', 955),
  nightLocksmith: boss(1086, 'night_locksmith', '夜班锁匠', 960),
  nightDishwasher: boss(1087, 'night_dishwasher', '夜班洗碗工', 955),
  nightMover: boss(1088, 'night_mover', '夜班搬家工', 961),

  dentist: boss(1091, 'dentist', '牙医', 956),
  postman: boss(1092, 'postman', '邮差', 961),
  nightNurse: boss(1093, 'night_nurse', '夜班护士', 960),
  inspector: boss(1094, 'inspector', '安检员', 957),
  drivingInstructor: boss(1095, 'driving_instructor', '驾校教练', 952),
} satisfies Record<string, Body>;
export type BodyName = keyof typeof bodies;

/** What a monster's own row says of its body. */
export function borrowed(name: BodyName) {
  const { id, model } = bodies[name];
  return { profession: id, headicon: `head_${model}.png` };
}
