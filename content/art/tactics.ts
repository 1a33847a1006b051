import { signs } from './kit/icons';

/** How the squad stands in a fight. */
signs('uiRes/tactics', {
  wedge: 'star-formation',
  circle: 'surrounded-shield',
  wings: 'winged-shield',
  volley: 'bullet-impacts',
  back_to_back: 'back-forth',
  cover: 'bolt-shield',
});
