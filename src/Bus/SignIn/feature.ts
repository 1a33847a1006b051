import type { Feature } from '#src/features';
import { SignInModule } from './SignInModule';

export default { modules: [SignInModule] } satisfies Feature;
