// The English of Skazhegy's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Своё имя оставь при себе. Назови меч. Если падёшь, я донесу его до поля.':
    "Keep your name. Tell me your sword's. If you fall, I will carry it to the field.",
})
