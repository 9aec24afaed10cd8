// Rotodram's bloom.
import { onScreen } from '../on-screen.ts'

onScreen('rotodram', {
  marks: {
    bloom: () => 'Пробитие длится дольше, а в конце наносит урон ещё раз.',
  },
})
