// Veklaith's ride on the wind.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('veklaith', {
  extra: {
    'Верхом на ветре': 'Действует до следующей атаки.',
  },
})
