import { shield } from './kit/moves/shield';
import { remembered, smash } from './kit/moves/wild';
import { coatSkirts } from './kit/parts/cloth';
import { cap } from './kit/parts/folk';
import * as care from './kit/parts/jobs/care';
import * as house from './kit/parts/jobs/house';
import * as kitchen from './kit/parts/jobs/kitchen';
import * as outdoors from './kit/parts/jobs/outdoors';
import * as school from './kit/parts/jobs/school';
import * as shop from './kit/parts/jobs/shop';
import * as show from './kit/parts/jobs/show';
import * as street from './kit/parts/jobs/street';
import * as works from './kit/parts/jobs/works';
import { dyed } from './kit/parts/thing';
import { luggage, steeringWheel } from './kit/parts/trades';
import { bib, brightVest, buttons, stripes } from './kit/parts/workwear';
import { coatTails } from './kit/rigs/hanging';
import { atNight, type Work, worker } from './kit/worker';

// Those of the first road.

worker('dog_keeper', {
  build: 'broad',
  size: 1.4,
  paints: ['leather', 'oliveDark', 'amber', 'glowGreen'],
  wear: [outdoors.earflapHat, outdoors.giantBone, outdoors.leads, kitchen.bigLadle],
});
worker('canteen_cook', {
  build: 'broad',
  size: 1.36,
  paints: ['white', 'steel', 'blue', 'glowAmber'],
  wear: [kitchen.canteenCap, bib('white', 0.9), kitchen.soupPot, kitchen.potLid, kitchen.bigLadle],
  moves: remembered(shield),
});
worker('hired_driver', {
  build: 'lean',
  size: 1.4,
  paints: ['steelDark', 'ink', 'yellow', 'glowCyan'],
  wear: [street.riderHelmet, brightVest, street.scooter],
});
worker('crane_driver', {
  build: 'upright',
  size: 1.4,
  paints: ['blue', 'steelDark', 'amber', 'glowRed'],
  wear: [works.hardHat, brightVest, works.crane],
  moves: smash,
  extras: [works.craneLoad],
});

// Whom the whole server fights.

worker('gatekeeper', {
  build: 'upright',
  paints: ['steel', 'steelDark', 'amber', 'glowAmber'],
  wear: [cap, buttons, street.barrierPole],
});
worker('traffic_police', {
  build: 'upright',
  paints: ['blue', 'ink', 'yellow', 'glowRed'],
  gloves: 'white',
  wear: [dyed(cap, { main: 'white' }), brightVest, street.trafficLight],
});
worker('referee', {
  build: 'lean',
  paints: ['white', 'ink', 'ink', 'glowRed'],
  wear: [stripes('ink'), school.sweatband, school.redCard],
});
worker('head_cook', {
  build: 'broad',
  paints: ['white', 'steelDark', 'red', 'glowAmber'],
  wear: [kitchen.toque, buttons, bib('bone', 0.9), kitchen.cleaver, kitchen.pan],
});

// What the jungle grew around.

worker('gardener', {
  build: 'broad',
  paints: ['green', 'woodDark', 'leather', 'glowGreen'],
  wear: [outdoors.strawHat, outdoors.flowerBed, outdoors.shovel],
});
worker('lifeguard', {
  build: 'upright',
  paints: ['yellow', 'red', 'white', 'glowCyan'],
  wear: [outdoors.sunVisor, outdoors.lifebuoy, outdoors.redFlag],
});
worker('photographer', {
  build: 'lean',
  paints: ['khaki', 'leather', 'ink', 'glowCyan'],
  wear: [show.cameraHead, show.flashPan],
});

// One for each class.

worker('landlord', {
  build: 'broad',
  paints: ['bone', 'blue', 'amber', 'glowAmber'],
  wear: [house.curlers, house.doorKey],
});
worker('barber', {
  build: 'upright',
  paints: ['white', 'ink', 'red', 'glowCyan'],
  wear: [shop.quiff, buttons, shop.barberPole, shop.scissors],
});
worker('watchmaker', {
  build: 'lean',
  paints: ['woodDark', 'ink', 'amber', 'glowAmber'],
  wear: [shop.loupe, shop.clockFace, shop.pendulum],
});
worker('piano_teacher', {
  build: 'upright',
  paints: ['ink', 'ink', 'white', 'glowRed'],
  wear: [school.maneAndGlasses, coatSkirts, school.keyboard],
  extras: [coatTails],
});
worker('librarian', {
  build: 'lean',
  paints: ['teal', 'woodDark', 'bone', 'glowGreen'],
  wear: [school.bunAndGlasses, school.bookshelf, school.dateStamp],
});

// The tower's best.

worker('lift_operator', {
  build: 'upright',
  paints: ['red', 'ink', 'amber', 'glowRed'],
  wear: [house.pillbox, buttons, house.floorDial, house.liftLever],
});
worker('cleaner', {
  build: 'lean',
  paints: ['teal', 'steel', 'yellow', 'glowCyan'],
  wear: [house.kerchief, house.wetFloorSign, house.mop],
});

// Those who belong to nobody.

const neutral = {
  tailor: {
    build: 'lean',
    paints: ['violet', 'ink', 'yellow', 'glowGreen'],
    wear: [shop.pinCushion, shop.needle, shop.measuringTape],
  },
  cobbler: {
    build: 'broad',
    paints: ['brick', 'steelDark', 'leather', 'glowAmber'],
    wear: [shop.flatCap, bib('leather', 0.9), shop.giantBoot],
  },
  projectionist: {
    build: 'upright',
    paints: ['redDark', 'ink', 'amber', 'glowAmber'],
    wear: [buttons, show.filmReels],
    moves: smash,
  },
  optometrist: {
    build: 'upright',
    paints: ['white', 'teal', 'steel', 'glowCyan'],
    wear: [care.browMirror, care.eyeChart, care.pointer],
  },
  milkman: {
    build: 'broad',
    paints: ['white', 'blue', 'blue', 'glowCyan'],
    wear: [dyed(cap, { main: 'white' }), kitchen.milkCrate, kitchen.milkBottle],
  },
  locksmith: {
    build: 'broad',
    paints: ['steel', 'ink', 'amber', 'glowAmber'],
    wear: [house.headLamp, bib('leather', 0.9), house.padlock],
  },
  dishwasher: {
    build: 'upright',
    paints: ['teal', 'steelDark', 'yellow', 'glowGreen'],
    gloves: 'yellow',
    wear: [kitchen.bathingCap, bib('white'), kitchen.plateTower],
    moves: smash,
  },
  mover: {
    build: 'broad',
    paints: ['rust', 'steelDark', 'yellow', 'glowRed'],
    wear: [house.kerchief, house.wardrobe],
    moves: smash,
  },
  vet: {
    build: 'lean',
    paints: ['green', 'white', 'red', 'glowGreen'],
    wear: [care.coneCollar, care.giantSyringe],
  },
  weatherman: {
    build: 'upright',
    paints: ['yellow', 'steelDark', 'ink', 'glowCyan'],
    wear: [outdoors.rainHat, buttons, outdoors.weatherBox, outdoors.umbrella],
  },
  wedding_host: {
    build: 'upright',
    paints: ['ink', 'ink', 'red', 'glowRed'],
    gloves: 'white',
    wear: [show.topHat, buttons, coatSkirts, show.microphone],
    extras: [coatTails],
  },
  sports_teacher: {
    build: 'broad',
    paints: ['red', 'red', 'white', 'glowGreen'],
    wear: [school.schoolCap, school.basketball],
  },
} satisfies Record<string, Work>;
for (const [name, work] of Object.entries(neutral)) worker(name, work);

const { tailor, cobbler, projectionist, optometrist, milkman, locksmith, dishwasher, mover } = neutral;
const nightShift = { tailor, cobbler, projectionist, optometrist, milkman, locksmith, dishwasher, mover };
for (const [name, work] of Object.entries(nightShift)) worker(`night_${name}`, atNight(work));

// Whom a guild looks for together.

worker('announcer', {
  build: 'upright',
  paints: ['oliveDark', 'ink', 'amber', 'glowRed'],
  wear: [buttons, show.headphones, show.loudspeakers],
  moves: smash,
});

// Who waits elsewhere.

worker('dentist', {
  build: 'upright',
  paints: ['white', 'teal', 'steelLight', 'glowCyan'],
  gloves: 'teal',
  wear: [care.dentistMask, care.tooth],
});
worker('postman', {
  build: 'lean',
  paints: ['green', 'oliveDark', 'yellow', 'glowAmber'],
  wear: [dyed(cap, { main: 'green' }), buttons, street.mailBag, street.letter],
});
worker('night_nurse', {
  build: 'lean',
  paints: ['white', 'white', 'red', 'glowRed'],
  wear: [care.nurseCap, buttons, care.dripStand],
});
worker('inspector', {
  build: 'broad',
  paints: ['steelDark', 'ink', 'amber', 'glowGreen'],
  wear: [cap, luggage, street.detector],
});
worker('driving_instructor', {
  build: 'broad',
  paints: ['blue', 'khaki', 'white', 'glowAmber'],
  wear: [street.trafficCone, steeringWheel],
  moves: smash,
});
