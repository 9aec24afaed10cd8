// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Дар Пидразем!': "Pidrazem's Gift!",
  'Ад 1': 'Hell 1',
  'Копится от потерь HP.': 'Grows with lost HP.',
  'Полный бьёт всех врагов.': 'When full, it strikes all enemies.',
  'Навык недоступен, обычная атака усилена.': 'No skill, but a stronger basic attack.',
  'В Адском пейзаже навык недоступен.': 'No skill in the Hellscape.',
})
