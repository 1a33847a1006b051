import type { Stop } from './kit/atmosphere';

/** Colours of an hour of the day. */
export interface Daylight {
  /** From the top to the horizon. */
  readonly sky: readonly Stop[];
  readonly cloud: string;
  /** The sun itself, the air around it, and all that it shines through. */
  readonly sun: readonly [disc: string, near: string, wide: string];
  /** What is far away, from its top to its foot. */
  readonly far: readonly [string, string];
  readonly middle: readonly [string, string];
  readonly near: readonly [string, string];
  readonly fog: string;
  /** Edges that face the sun. */
  readonly rim: string;
  readonly ground: readonly [string, string, string];
}

export const dusk: Daylight = {
  sky: [
    [0, '#0e1a26'],
    [0.18, '#22364a'],
    [0.32, '#55586a'],
    [0.42, '#a06a58'],
    [0.5, '#e2924c'],
    [0.57, '#ffc778'],
    [1, '#8a4f2c'],
  ],
  cloud: '#222b38',
  sun: ['#fff6dc', '#ffdc9c', '#ffa850'],
  far: ['#b97a58', '#f4b870'],
  middle: ['#5c4549', '#d08a52'],
  near: ['#2c2c33', '#7c5440'],
  fog: '#f0a866',
  rim: '#ffdca6',
  ground: ['#c07c48', '#3a2a22', '#10141a'],
};

/** The sun has gone down. */
export const afterglow: Daylight = {
  sky: [
    [0, '#0a101c'],
    [0.18, '#1b2540'],
    [0.32, '#47405f'],
    [0.42, '#8a4f5e'],
    [0.5, '#cf6a50'],
    [0.57, '#f5a468'],
    [1, '#6b3a34'],
  ],
  cloud: '#1d2034',
  sun: ['#fff0dc', '#ffb488', '#e8684c'],
  far: ['#8c5560', '#e08c68'],
  middle: ['#453a50', '#b0645a'],
  near: ['#23232f', '#6b4048'],
  fog: '#d8806a',
  rim: '#ffc8a4',
  ground: ['#a85c4a', '#33242a', '#0f121b'],
};

/** The wind carries the desert through the streets. */
export const dust: Daylight = {
  sky: [
    [0, '#1b2429'],
    [0.18, '#3c4746'],
    [0.32, '#75705c'],
    [0.42, '#b0935e'],
    [0.5, '#dcb469'],
    [0.57, '#f5d792'],
    [1, '#84683c'],
  ],
  cloud: '#373c38',
  sun: ['#fffbe8', '#ffe9b0', '#e8b45c'],
  far: ['#b0925f', '#ecc984'],
  middle: ['#5f5646', '#c49c5c'],
  near: ['#2e2d29', '#776040'],
  fog: '#e0b872',
  rim: '#fff0c4',
  ground: ['#b48a50', '#3b3123', '#12151a'],
};
