import { pictures } from './kit/Drawing';
import { each, glyph, itemIcon, lit } from './kit/icons';
import { circle, cut, drawing, rect } from './kit/shapes';
import { color, type Material, paint } from './palette';

const of = (material: Material) => (name: string) => itemIcon(name, material);

/** A card on a string, with the sign of those who may pass. */
const pass = (sign: string) =>
  drawing(
    88,
    88,
    cut([17, 17, 54, 58, 10], { fill: '#05080c', opacity: 0.6 }) +
      cut([17, 14, 54, 58, 10], { fill: paint('bone') }) +
      rect(37, 19, 14, 4, color.ink, 2) +
      glyph(sign, 26, 28, 36, color.ink),
  );

/** A car key; the tag on it says for which. */
const key = (sign: string) =>
  drawing(
    88,
    88,
    lit('car-key', 8, 4, 60, 'iron') +
      circle(62, 30, 21, { fill: '#05080c', opacity: 0.6 }) +
      circle(62, 27, 21, { fill: paint('brass') }) +
      glyph(sign, 47, 12, 30, color.ink),
  );

/** What lies in the bag, by what it is made of. */
pictures('uiRes/goods', {
  ...each(
    {
      alloy: 'metal-bar',
      gears: 'gears',
      blade: 'broadsword',
      helmet: 'brodie-helmet',
      vest: 'kevlar-vest',
      greaves: 'leg-armor',
      gloves: 'gauntlet',
      mecha: 'battle-mech',
      hound: 'hound',

      helmet_2: 'full-motorcycle-helmet',
      helmet_3: 'astronaut-helmet',
      vest_2: 'chest-armor',
      vest_3: 'abdominal-armor',
      greaves_2: 'armor-cuisses',
      greaves_3: 'robot-leg',
      boots_2: 'ski-boot',
      boots_3: 'metal-boot',
      blade_2: 'relic-blade',
      blade_3: 'energy-sword',
      gloves_2: 'bracers',
      gloves_3: 'bracer',
      pistol: 'revolver',
      pistol_2: 'pistol-gun',
      pistol_3: 'ray-gun',
      mecha_2: 'robot-golem',
      mecha_3: 'missile-mech',
      drill: 'drill',
      rod: 'soldering-iron',
      fuel: 'jerrycan',
      refit_part: 'lightning-spanner',
      refit_box_1: 'toolbox',
      refit_box_2: 'ammo-box',
      refit_box_3: 'strongbox',
    },
    of('iron'),
  ),
  ...each(
    {
      gold: 'two-coins',
      honour: 'medal',
      contribution: 'vertical-banner',
      gem_fire: 'fire-gem',
      gem_life: 'mineral-heart',
      gem_guard: 'emerald',
      reset_book: 'burning-book',
      elite_box: 'locked-chest',
      vip_box: 'open-treasure-chest',
      wages: 'cash',
      store_pass: 'key-card',
      month_card: 'parachute',
      necklace: 'necklace',
      ring: 'ring',
      earrings: 'drop-earrings',
      necklace_2: 'emerald-necklace',
      necklace_3: 'gem-pendant',
      ring_2: 'globe-ring',
      ring_3: 'power-ring',
      earrings_2: 'earrings',
      earrings_3: 'crystal-earrings',
      reagent_attack: 'fire-bottle',
      hunt_ticket: 'boarding-pass',
    },
    of('brass'),
  ),
  ...each(
    {
      diamond: 'cut-diamond',
      crystal: 'crystal-growth',
      exp_card: 'id-card',
      experience: 'energy-tank',
      shard: 'crystal-bars',
      master_tape: 'compact-disc',
      reagent_defense: 'square-bottle',
    },
    of('glass'),
  ),
  ...each(
    {
      sample: 'test-tubes',
      gene: 'dna2',
      pheromone: 'delicate-perfume',
      pheromone_strong: 'round-bottom-flask',
      serum: 'syringe',
      jungle_ticket: 'monstera-leaf',
      reagent_life: 'heart-bottle',
    },
    of('leaf'),
  ),
  ...each(
    {
      manual: 'notebook',
      signature: 'quill-ink',
      week_card: 'parachute',
      ticket: 'ticket',
      supply_box: 'wooden-crate',
      boots: 'steeltoe-boots',
      tape: 'audio-cassette',
      patrol_box: 'cargo-crate',
      order_slip: 'stabbed-note',
    },
    of('bone'),
  ),
  ...each(
    {
      pass_guard: 'riot-shield',
      pass_blades: 'daggers',
      pass_drones: 'delivery-drone',
      pass_coil: 'tesla-coil',
      pass_rifle: 'winchester-rifle',
    },
    pass,
  ),
  ...each(
    {
      sand_walker_key: 'dust-cloud',
      red_fox_key: 'fox-head',
      iron_rhino_key: 'rhinoceros-horn',
      fog_walker_key: 'fog-light',
      grey_falcon_key: 'hawk-emblem',
      copper_elephant_key: 'elephant-head',
    },
    key,
  ),
});

/** Rewards that are no things, on the main screen. */
pictures('uiRes/topFrame', { icon_001: itemIcon('laurels-trophy', 'brass') });
