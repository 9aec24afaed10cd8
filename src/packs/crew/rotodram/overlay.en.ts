// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Пробитие длится дольше, а в конце наносит урон ещё раз.': 'The break lasts longer and deals DMG once more at its end.',
})
