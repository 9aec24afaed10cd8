// Quainyk's boiler.
import { gauge } from '../../../battle/screen/details/status-row.ts'
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('quainyk', {
  tags: ({ flags: { charges } }) => [charges && `Заряд ${charges}`],
  states: ({ flags }) => [gauge('Заряд', flags.charges, 3, 'Пробития греют котёл. Полный котёл бьёт всех врагов.')],
})
