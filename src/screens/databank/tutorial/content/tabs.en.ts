// The categories of articles and the groups of trials.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  Особое: 'Special',
  Приключения: 'Adventures',
  Системы: 'Systems',
  Режимы: 'Modes',
  'Азы боя': 'First Steps',
  Тактика: 'Tactics',
  'Особые приёмы': 'Special Moves',
})
