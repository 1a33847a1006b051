import { fontsStep } from '../art/fonts/step';
import { picturesStep } from '../art/step';
import { exhibitsStep } from '../controls/materials/step';
import { sightsStep } from '../effects/sightsStep';
import { effectsStep } from '../effects/step';
import { layoutsStep } from '../layouts/step';
import { manifestStep } from '../manifest/step';
import { mapGridsStep } from '../maps/grid/step';
import { mapsStep } from '../maps/step';
import { messagesStep } from '../messages/step';
import { modelsStep } from '../models/step';
import { codeNamesStep, tableNamesStep } from '../names/steps';
import { paintStep } from '../paint/step';
import { scenesStep } from '../scenes/step';
import { shadersStep } from '../shaders/step';
import { soundsStep } from '../sounds/step';
import { tablesStep } from '../tables/step';
import type { Step } from './Step';

/** Every step of the build, in the order in which they need each other. */
export const steps: readonly Step[] = [
  messagesStep,
  tablesStep,
  fontsStep,
  picturesStep,
  modelsStep,
  layoutsStep,
  shadersStep,
  soundsStep,
  paintStep,
  exhibitsStep,
  effectsStep,
  mapsStep,
  mapGridsStep,
  scenesStep,
  manifestStep,
  tableNamesStep,
  sightsStep,
  codeNamesStep,
];
