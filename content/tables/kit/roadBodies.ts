import { type Body, boss } from './body';

/** Bodies of those who wait along the road, from the second region on; they fight like the last one of theirs. */
export const roadBodies = {
  switchboard: boss(1201, 'switchboard', '接线员', 952, { speed: 2.5 }),
  trafficWarden: boss(1202, 'traffic_warden', '协管员', 952, { speed: 2.5 }),
  conductor: boss(1203, 'conductor', '售票员', 952, { speed: 2.5 }),
  stopCaller: boss(1204, 'stop_caller', '报站员', 952, { speed: 2.5 }),

  saltWorker: boss(1211, 'salt_worker', '晒盐工', 953),
  tallyClerk: boss(1212, 'tally_clerk', '理货员', 953),
  dockForeman: boss(1213, 'dock_foreman', '装卸工头', 953),
  lighthouseKeeper: boss(1214, 'lighthouse_keeper', '守塔人', 953),

  lineman: boss(1221, 'lineman', '架线工', 954),
  installer: boss(1222, 'installer', '安装师傅', 954),
  dutyElectrician: boss(1223, 'duty_electrician', '值班电工', 954),
  thunderWatcher: boss(1224, 'thunder_watcher', '测雷员', 954),

  seedlingGrower: boss(1231, 'seedling_grower', '育苗员', 955, { passives: [971] }),
  treeMeasurer: boss(1232, 'tree_measurer', '量树员', 955, { passives: [971] }),
  tourGuide: boss(1233, 'tour_guide', '导游', 955, { passives: [971] }),
  mushroomPicker: boss(1234, 'mushroom_picker', '采菇人', 955, { passives: [971] }),

  stonePicker: boss(1241, 'stone_picker', '拣石工', 956),
  blaster: boss(1242, 'blaster', '爆破员', 956),
  rodMan: boss(1243, 'rod_man', '标尺员', 956),
  driller: boss(1244, 'driller', '钻探工', 956),

  speedChecker: boss(1251, 'speed_checker', '测速员', 952, { speed: 2.5 }),
  towDriver: boss(1252, 'tow_driver', '拖车师傅', 952, { speed: 2.5 }),
  trafficReporter: boss(1253, 'traffic_reporter', '播报员', 952, { speed: 2.5 }),
  tyreChanger: boss(1254, 'tyre_changer', '换胎工', 952, { speed: 2.5 }),
  tollKeeper: boss(1255, 'toll_keeper', '收费员', 952, { speed: 2.5 }),

  oxygenChecker: boss(1261, 'oxygen_checker', '测氧员', 957),
  boilerMan: boss(1262, 'boiler_man', '锅炉工', 957),
  dormTeacher: boss(1263, 'dorm_teacher', '生活老师', 957),
  schoolJanitor: boss(1264, 'school_janitor', '校工', 957),

  bellRinger: boss(1271, 'bell_ringer', '敲钟人', 957),
  cottonFluffer: boss(1272, 'cotton_fluffer', '棉花匠', 957),
  nightWatch: boss(1273, 'night_watch', '打更人', 957),
  tuner: boss(1274, 'tuner', '调音师', 957),

  boatman: boss(1281, 'boatman', '船夫', 958),
  repairman: boss(1282, 'repairman', '修理工', 958),
  drillLeader: boss(1283, 'drill_leader', '领操员', 958),
  lookout: boss(1284, 'lookout', '瞭望员', 958),

  luggageClerk: boss(1291, 'luggage_clerk', '行李员', 960),
  caterer: boss(1292, 'caterer', '配餐员', 960),
  steward: boss(1293, 'steward', '乘务员', 960),
  chiefEngineer: boss(1294, 'chief_engineer', '机械长', 960),

  infoClerk: boss(1301, 'info_clerk', '问讯员', 953),
  groundCrew: boss(1302, 'ground_crew', '地勤', 953),
  typist: boss(1303, 'typist', '打字员', 953),
  shiftLeader: boss(1304, 'shift_leader', '值班长', 953),
  dispatcher: boss(1305, 'dispatcher', '调度员', 953),

  towerController: boss(1311, 'tower_controller', '塔台员', 961, { speed: 4 }),
  customsOfficer: boss(1312, 'customs_officer', '海关员', 961, { speed: 4 }),
  translator: boss(1313, 'translator', '翻译', 961, { speed: 4 }),
  gateAgent: boss(1314, 'gate_agent', '登机员', 961, { speed: 4 }),
} satisfies Record<string, Body>;
