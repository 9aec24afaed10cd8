// The English of Zhiragan's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Рецепт: билетами в старших не кидаться. Старшая здесь я.':
    'Prescription: no throwing tickets at your elders. The elder here is me.',
})
