// Vegyx's mark.
import { onScreen } from '../on-screen.ts'

onScreen('vegyx', {
  marks: {
    mark: () => 'Вегикс добавляет свой удар к каждому удару союзников.',
  },
})
