// Vegyx's mark.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('vegyx', {
  marks: {
    mark: () => 'Вегикс добавляет свой удар к каждому удару союзников.',
  },
})
