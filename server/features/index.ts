import type { Feature } from '../game/Feature';
import { bag } from './bag';
import { campaign } from './campaign';
import { heroes } from './heroes';
import { login } from './login';
import { gameMaster } from './orders';

/** Every feature; they greet a player in this order. */
export const features: readonly Feature[] = [login, gameMaster, bag, heroes, campaign];
