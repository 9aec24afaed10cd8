// The English of Trikeshal's films.
import { addEnDict } from '../../../../core/english/record.ts'

addEnDict({
  'Шарфы выше, держим стену!': 'Scarves up, hold the wall!',
  'Без шапки? Зря.': 'No hat? Unwise.',
})
