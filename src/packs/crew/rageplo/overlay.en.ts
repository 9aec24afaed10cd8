// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Восторг!': 'Ecstasy!',
  'Берёт на себя часть урона союзников.': 'Takes part of the DMG meant for allies.',
  'Копится от ударов по ней.': 'Grows when she is struck.',
  'Полный усиливает обычную атаку.': 'When full, the basic attack is stronger.',
})
