import type { FightSound } from './sounds';

/** What is heard when it strikes, when it does what it does best, and when it falls. */
type Voice = readonly [blow: FightSound, skill: FightSound, fall: FightSound];

/** How a body stands, walks and fights; how strong it is stands in the monsters' own rows. */
export interface Body {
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
export const body = (id: number, model: string, name: string, rest: Rest): Body => ({
  id,
  model,
  name,
  ...rest,
});

/** All that the road's people have become: slow, heavy, and with something to do. */
export const boss = (
  id: number,
  model: string,
  name: string,
  skill: number,
  rest: Partial<Rest> = {},
): Body =>
  body(id, model, name, {
    type: 1,
    radius: 1.2,
    speed: 2,
    skills: [941, skill],
    passives: [972],
    voice: ['stomp', 'shift_bell', 'roar'],
    ...rest,
  });
