import type { Rows } from '#src/Its/tables';
import outpost from '../maps/401001';
import scrapyard from '../maps/402105';
import foundry from '../maps/403105';
import crater from '../maps/404301';
import { mapRow } from '../maps/kit/MapSource';

const scene = (name: string) => `d3Res/d3Scenes/${name}.ls`;

export default {
  cfg_map: {
    401001: mapRow(outpost),
    401011: { mapUrl: scene('junction'), explain: '旧城枢纽', position: [-12.9, 14.25, -11.6] },
    402105: mapRow(scrapyard),
    403105: mapRow(foundry),
    404301: mapRow(crater),
  },
} satisfies Rows;
