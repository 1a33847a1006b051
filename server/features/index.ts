import type { Feature } from '../game/Feature';
import { login } from './login';
import { gameMaster } from './orders';

/** Every feature; they greet a player in this order. */
export const features: readonly Feature[] = [gameMaster, login];
