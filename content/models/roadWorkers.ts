import { cap } from './kit/parts/folk';
import * as harvest from './kit/parts/jobs/harvest';
import * as house from './kit/parts/jobs/house';
import * as kitchen from './kit/parts/jobs/kitchen';
import * as lookouts from './kit/parts/jobs/lookouts';
import * as outdoors from './kit/parts/jobs/outdoors';
import * as roads from './kit/parts/jobs/roads';
import * as school from './kit/parts/jobs/school';
import * as shop from './kit/parts/jobs/shop';
import * as show from './kit/parts/jobs/show';
import * as sounds from './kit/parts/jobs/sounds';
import * as street from './kit/parts/jobs/street';
import * as words from './kit/parts/jobs/words';
import * as works from './kit/parts/jobs/works';
import * as workshop from './kit/parts/jobs/workshop';
import { luggage } from './kit/parts/trades';
import { beltLantern, bib, brightVest, buttons } from './kit/parts/workwear';
import { worker } from './kit/worker';

// Who waits along the road, from the second region on.

// The old town.
worker('switchboard', {
  build: 'lean',
  paints: ['teal', 'ink', 'red', 'glowAmber'],
  wear: [show.headphones, buttons, words.receiver],
});
worker('traffic_warden', {
  build: 'upright',
  paints: ['khaki', 'steelDark', 'yellow', 'glowRed'],
  wear: [outdoors.sunVisor, brightVest, words.stopPaddle],
});
worker('conductor', {
  build: 'broad',
  paints: ['blue', 'ink', 'amber', 'glowAmber'],
  wear: [cap, buttons, words.ticketRoll],
});
worker('stop_caller', {
  build: 'upright',
  paints: ['red', 'steelDark', 'white', 'glowCyan'],
  wear: [cap, words.megaphone],
});

// The dry harbour.
worker('salt_worker', {
  build: 'lean',
  paints: ['bone', 'cloth', 'blue', 'glowCyan'],
  wear: [outdoors.strawHat, harvest.rake],
});
worker('tally_clerk', {
  build: 'upright',
  paints: ['khaki', 'ink', 'yellow', 'glowAmber'],
  wear: [shop.flatCap, words.clipboard],
});
worker('dock_foreman', {
  build: 'broad',
  paints: ['rust', 'steelDark', 'yellow', 'glowRed'],
  wear: [works.hardHat, brightVest, roads.cargoHook],
});
worker('lighthouse_keeper', {
  build: 'lean',
  paints: ['blue', 'ink', 'white', 'glowAmber'],
  wear: [buttons, lookouts.lighthouse],
});

// The plain of cut wires.
worker('lineman', {
  build: 'upright',
  paints: ['blue', 'steelDark', 'amber', 'glowCyan'],
  wear: [works.hardHat, brightVest, workshop.cableReel],
});
worker('installer', {
  build: 'broad',
  paints: ['steel', 'ink', 'yellow', 'glowAmber'],
  wear: [shop.flatCap, bib('canvas', 0.9), workshop.drill],
});
worker('duty_electrician', {
  build: 'upright',
  paints: ['teal', 'steelDark', 'yellow', 'glowCyan'],
  wear: [house.headLamp, workshop.knifeSwitch],
});
worker('thunder_watcher', {
  build: 'lean',
  paints: ['yellow', 'steelDark', 'ink', 'glowCyan'],
  wear: [outdoors.rainHat, workshop.lightningRod],
});

// The mist wood.
worker('seedling_grower', {
  build: 'lean',
  paints: ['green', 'leather', 'bone', 'glowGreen'],
  wear: [outdoors.strawHat, harvest.wateringCan],
});
worker('tree_measurer', {
  build: 'upright',
  paints: ['olive', 'woodDark', 'yellow', 'glowGreen'],
  wear: [shop.measuringTape, harvest.log],
});
worker('tour_guide', {
  build: 'lean',
  paints: ['red', 'khaki', 'white', 'glowRed'],
  wear: [outdoors.sunVisor, words.tourFlag],
});
worker('mushroom_picker', {
  build: 'broad',
  paints: ['cloth', 'woodDark', 'red', 'glowGreen'],
  wear: [house.kerchief, harvest.mushrooms],
});

// The crater.
worker('stone_picker', {
  build: 'broad',
  paints: ['dustDark', 'steelDark', 'amber', 'glowCyan'],
  wear: [shop.flatCap, harvest.ore],
});
worker('blaster', {
  build: 'upright',
  paints: ['olive', 'ink', 'red', 'glowRed'],
  wear: [works.hardHat, harvest.detonator],
});
worker('rod_man', {
  build: 'lean',
  paints: ['white', 'steelDark', 'amber', 'glowCyan'],
  wear: [brightVest, harvest.levellingStaff],
});
worker('driller', {
  build: 'broad',
  paints: ['rust', 'ink', 'yellow', 'glowAmber'],
  wear: [works.hardHat, workshop.auger],
});

// The long bridge.
worker('speed_checker', {
  build: 'upright',
  paints: ['blue', 'ink', 'yellow', 'glowRed'],
  wear: [cap, brightVest, roads.speedGun],
});
worker('tow_driver', {
  build: 'broad',
  paints: ['oliveDark', 'ink', 'amber', 'glowAmber'],
  wear: [roads.beacon, brightVest, roads.cargoHook],
});
worker('traffic_reporter', {
  build: 'lean',
  paints: ['violet', 'ink', 'white', 'glowAmber'],
  wear: [show.headphones, lookouts.aerial, show.microphone],
});
worker('tyre_changer', {
  build: 'broad',
  paints: ['steel', 'steelDark', 'red', 'glowCyan'],
  wear: [shop.flatCap, roads.tyre, roads.crossWrench],
});
worker('toll_keeper', {
  build: 'upright',
  paints: ['teal', 'ink', 'amber', 'glowRed'],
  wear: [cap, buttons, words.laneSign, street.barrierPole],
});

// The city in a shaft.
worker('oxygen_checker', {
  build: 'lean',
  paints: ['white', 'steelDark', 'green', 'glowGreen'],
  wear: [house.headLamp, workshop.gasTank],
});
worker('boiler_man', {
  build: 'broad',
  paints: ['rustDark', 'ink', 'amber', 'glowAmber'],
  wear: [bib('leather', 0.9), workshop.kettle],
});
worker('dorm_teacher', {
  build: 'lean',
  paints: ['violet', 'cloth', 'bone', 'glowAmber'],
  wear: [house.curlers, lookouts.torch],
});
worker('school_janitor', {
  build: 'upright',
  paints: ['steel', 'steelDark', 'yellow', 'glowGreen'],
  wear: [shop.flatCap, workshop.keyRing],
});

// The town without radio.
worker('bell_ringer', {
  build: 'broad',
  paints: ['woodDark', 'ink', 'bone', 'glowAmber'],
  wear: [sounds.bell],
});
worker('cotton_fluffer', {
  build: 'lean',
  paints: ['bone', 'cloth', 'blue', 'glowCyan'],
  wear: [house.kerchief, harvest.cotton],
});
worker('night_watch', {
  build: 'upright',
  paints: ['ink', 'steelDark', 'amber', 'glowAmber'],
  wear: [outdoors.strawHat, beltLantern, sounds.gong],
});
worker('tuner', {
  build: 'lean',
  paints: ['ink', 'ink', 'white', 'glowCyan'],
  wear: [school.maneAndGlasses, buttons, sounds.tuningFork],
});

// The valley of the giant.
worker('boatman', {
  build: 'broad',
  paints: ['khaki', 'oliveDark', 'red', 'glowCyan'],
  wear: [outdoors.strawHat, roads.oar],
});
worker('repairman', {
  build: 'upright',
  paints: ['blue', 'ink', 'amber', 'glowAmber'],
  wear: [house.headLamp, workshop.giantWrench],
});
worker('drill_leader', {
  build: 'lean',
  paints: ['red', 'red', 'white', 'glowGreen'],
  wear: [school.sweatband, sounds.boombox],
});
worker('lookout', {
  build: 'upright',
  paints: ['olive', 'steelDark', 'khaki', 'glowCyan'],
  wear: [lookouts.binoculars],
});

// The bones of the Ring.
worker('luggage_clerk', {
  build: 'broad',
  paints: ['redDark', 'ink', 'amber', 'glowAmber'],
  wear: [house.pillbox, buttons, luggage],
});
worker('caterer', {
  build: 'lean',
  paints: ['white', 'teal', 'amber', 'glowAmber'],
  wear: [kitchen.canteenCap, bib('teal'), harvest.mealTray],
});
worker('steward', {
  build: 'upright',
  paints: ['teal', 'ink', 'red', 'glowCyan'],
  wear: [house.pillbox, roads.lifeVest],
});
worker('chief_engineer', {
  build: 'broad',
  paints: ['white', 'steelDark', 'yellow', 'glowRed'],
  wear: [cap, roads.propeller],
});

// Platform zero.
worker('info_clerk', {
  build: 'lean',
  paints: ['blue', 'ink', 'white', 'glowCyan'],
  wear: [buttons, words.infoSign],
});
worker('ground_crew', {
  build: 'upright',
  paints: ['steelDark', 'ink', 'yellow', 'glowAmber'],
  wear: [show.headphones, brightVest, roads.glowStick, roads.otherGlowStick],
});
worker('typist', {
  build: 'lean',
  paints: ['bone', 'steel', 'red', 'glowGreen'],
  wear: [school.bunAndGlasses, words.typewriter],
});
worker('shift_leader', {
  build: 'broad',
  paints: ['white', 'ink', 'amber', 'glowGreen'],
  wear: [cap, buttons, words.rosterBoard],
});
worker('dispatcher', {
  build: 'upright',
  paints: ['white', 'ink', 'red', 'glowRed'],
  wear: [show.headphones, buttons, words.departureBoard, words.clipboard],
});

// The far shore.
worker('tower_controller', {
  build: 'upright',
  paints: ['white', 'steelDark', 'blue', 'glowRed'],
  wear: [show.headphones, lookouts.radarDish],
});
worker('customs_officer', {
  build: 'broad',
  paints: ['oliveDark', 'ink', 'amber', 'glowCyan'],
  wear: [cap, buttons, lookouts.magnifier],
});
worker('translator', {
  build: 'lean',
  paints: ['violet', 'ink', 'bone', 'glowGreen'],
  wear: [school.bunAndGlasses, words.openBook],
});
worker('gate_agent', {
  build: 'upright',
  paints: ['blue', 'ink', 'white', 'glowCyan'],
  wear: [house.pillbox, buttons, words.giantPass],
});
