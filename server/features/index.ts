import type { Feature } from '../game/Feature';
import { bag } from './bag';
import { campaign } from './campaign';
import { gameMaster } from './gameMaster';
import { heroes } from './heroes';
import { login } from './login';

/** Every feature; they greet a player in this order. */
export const features: readonly Feature[] = [login, gameMaster, bag, heroes, campaign];
