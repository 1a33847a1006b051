import type { Rows } from '#src/Its/tables';

const scene = (name: string) => `d3Res/d3Scenes/${name}.ls`;

export default {
  cfg_map: {
    401001: { mapUrl: scene('outpost'), explain: '黎明前哨', position: [-12.9, 14.25, -11.6] },
    401011: { mapUrl: scene('junction'), explain: '旧城枢纽', position: [-12.9, 14.25, -11.6] },
    402105: { mapUrl: scene('scrapyard'), explain: '废车场', position: [-12.9, 14.25, -11.6] },
    403105: { mapUrl: scene('foundry'), explain: '旧城熔炉', position: [-12.9, 14.25, -11.6] },
    404301: { mapUrl: scene('crater'), explain: '陨坑', position: [-12.9, 14.25, -11.6] },
  },
} satisfies Rows;
