// The English of the touch screen's keys.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  Фраза: 'Emote',
})
