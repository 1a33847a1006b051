import { addModel } from './Model';
import { scuttle } from './moves/scuttle';
import { paceOf } from './paceOf';
import type { CrawlerPart } from './parts/crawler';
import type { Colors } from './parts/Wearer';
import { pointsOf } from './points';
import { type CrawlerMeasures, crawlerBody, crawlerRig } from './rigs/crawler';

export interface Crawler {
  readonly body: CrawlerMeasures;
  readonly colors: Colors;
  readonly parts: readonly CrawlerPart[];
}

/** Any monster on six legs. */
export function crawler(name: string, { body: measures, colors, parts }: Crawler): void {
  const body = crawlerBody(measures);
  const { height, length, width } = body;
  const tip = { at: [0, -width * 0.3, width * 0.5], bone: 'tail4' } as const;
  addModel({
    name,
    kind: 'monster',
    rig: crawlerRig(body),
    solids: parts.map((part) => part(body, colors)),
    points: { ...pointsOf(height + length * 0.7, height * 0.8, length * 0.7), gun: tip, arrow: tip },
    clips: scuttle(body, paceOf(name)),
    shadow: width * 1.2,
  });
}
