// The English of the lines that the arena's screens share.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'уровень {0}': 'level {0}',
  'уровень {0} → {1}': 'level {0} → {1}',
  'Недельные очки': 'Weekly points',
  Испытания: 'Trials',
  'Новых испытаний нет': 'No new trials',
  'Записей нет': 'No records',
  'Обновлений:': 'Refreshes:',
})
