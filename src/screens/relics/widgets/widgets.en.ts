// The English of this folder.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Разбор: +1 Обломков, +2 кр.': 'Salvage: +1 Remains, +2 cr.',
  'Синтез реликвий': 'Relic Synthesis',
})
