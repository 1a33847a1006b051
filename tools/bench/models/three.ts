/*
 * Offers 30 steps of the three.js crowd as this page's one measurement.
 */
import { repeat } from '../measure';
import { threeCrowd } from './threeCrowd';

const { draw } = await threeCrowd();

window.measurements = { crowd: () => repeat(30, draw) };
