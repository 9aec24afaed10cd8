// The English of Skofyblak's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Патч вышел. Добавлено: я. Исправлено: твоё невезение. Отката не будет.':
    'Patch is live. Added: me. Fixed: your bad luck. No rollbacks.',
  'ЗАГРУЗКА ПРОПУСКА': 'DOWNLOADING PASS',
  'ПРОПУСК ВЗЛОМАН': 'PASS CRACKED',
})
