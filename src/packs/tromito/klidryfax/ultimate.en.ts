// The English of Klidryfax's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Стоять, воровка! Повторяю: СТОЯ-ЯТЬ!': 'Freeze, thief! I repeat: FREE-EEZE!',
})
