import type { Feature } from '#src/features';
import { MilitaryControl } from './MilitaryControl';
import { TaskModule } from './TaskModule';

export default {
  modules: [TaskModule, MilitaryControl],
  beforeLogin: {
    'task_m.initModule': () => m.task_m.initModule(),
    'task_m.onTaskComplete': () => {
      m.task_m.onTaskComplete.add(() => m.YMain.allFuncIsOpenInit());
      m.task_m.onTaskComplete.add(() => m.main_m.showFinishDownToUp());
    },
  },
} satisfies Feature;
