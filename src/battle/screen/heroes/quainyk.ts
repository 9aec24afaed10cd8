// Quainyk's boiler.
import { gauge } from '../details/status-row.ts'
import { onScreen } from '../on-screen.ts'

onScreen('quainyk', {
  tags: ({ flags: { charges } }) => [charges && `Заряд ${charges}`],
  states: ({ flags }) => [gauge('Заряд', flags.charges, 3, 'Пробития греют котёл. Полный котёл бьёт всех врагов.')],
})
