import type { Feature } from '#src/features';
import { EmailControl } from './EmailControl';

export default {
  modules: [EmailControl],
  afterLogin: {
    'email.checkIsHasUnreadEmail': () => m.email.checkIsHasUnreadEmail(),
    'email.onNewEmailRemind': () => m.email.onNewEmailRemind(),
  },
} satisfies Feature;
