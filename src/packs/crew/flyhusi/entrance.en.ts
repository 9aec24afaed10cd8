// The English of Flyhusi's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Медленнее... пауза... теперь ваш выход. Нить я отпущу. Когда-нибудь.':
    'Slower... rest... and now your entrance. I shall let go of the thread. Some day.',
})
