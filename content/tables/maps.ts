import type { Rows } from '#src/Its/tables';
import outpost from '../maps/401001';
import yard from '../maps/401007';
import junction from '../maps/401011';
import scrapyard from '../maps/402105';
import flats from '../maps/403102';
import foundry from '../maps/403105';
import station from '../maps/403107';
import quarry from '../maps/403108';
import crater from '../maps/404301';
import apron from '../maps/404302';
import garden from '../maps/404303';
import trainingYard from '../maps/405101';
import { mapRow, mapRows } from '../maps/kit/MapSource';

export default {
  cfg_map: {
    /** The yard as newcomers know it; stories that play there name the other one. */
    0: mapRow(yard),
    401001: mapRow(outpost),
    401007: mapRow(yard),
    401011: mapRow(junction),
    402105: mapRow(scrapyard),
    ...mapRows(flats),
    ...mapRows(foundry),
    ...mapRows(station),
    ...mapRows(quarry),
    ...mapRows(crater),
    ...mapRows(apron),
    ...mapRows(garden),
    ...mapRows(trainingYard),
  },
} satisfies Rows;
