import type { Job } from '../build/Job';
import { classesFile } from './classesFile';
import { readClasses } from './readClasses';

/** Controls, and scripts on them: classes whose properties layouts set. */
const folders = ['engine', 'src/Bus/Common'];

/** Notes which properties layouts can set. */
export default function noteClasses(job: Job): void {
  job.watch(...folders);
  job.write(classesFile, JSON.stringify(readClasses(...folders)));
}
