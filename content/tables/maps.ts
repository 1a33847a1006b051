import type { Rows } from '#src/Its/tables';
import outpost from '../maps/401001';
import scrapyard from '../maps/402105';
import { mapRow } from '../maps/kit/MapSource';

const scene = (name: string) => `d3Res/d3Scenes/${name}.ls`;

export default {
  cfg_map: {
    401001: mapRow(outpost),
    401011: { mapUrl: scene('junction'), explain: '旧城枢纽', position: [-12.9, 14.25, -11.6] },
    402105: mapRow(scrapyard),
    403105: { mapUrl: scene('foundry'), explain: '旧城熔炉', position: [-12.9, 14.25, -11.6] },
    404301: { mapUrl: scene('crater'), explain: '陨坑', position: [-12.9, 14.25, -11.6] },
  },
} satisfies Rows;
