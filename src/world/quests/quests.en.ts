// The English of quests.ts.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'Миссия выполнена': 'Mission complete',
})

addEnPhrases({
  'Миссия Rarorezo выполнена: «{a}». Получено: {b}': 'Rarorezo mission complete: "{a}". Received: {b}',
})
