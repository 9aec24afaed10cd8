// The English of those files of this folder that have none of their own.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'ПРОБИТИЕ!': 'BREAK!',
  Пробитие: 'Break',
  Воскрешение: 'Revival',
  'Воскрешение!': 'Revived!',
  'подготовка прервана!': 'preparation interrupted!',
  'Щит разрушен': 'Shield broken',
})
