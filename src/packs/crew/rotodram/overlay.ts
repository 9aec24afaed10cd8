// Rotodram's bloom.
import { onScreen } from '../../../battle/screen/on-screen.ts'

onScreen('rotodram', {
  marks: {
    bloom: () => 'Пробитие длится дольше, а в конце наносит урон ещё раз.',
  },
})
