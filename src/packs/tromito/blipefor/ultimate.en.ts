// The English of Blipefor's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Блестит? Значит, моё...': "It shines? Then it's mine...",
})
