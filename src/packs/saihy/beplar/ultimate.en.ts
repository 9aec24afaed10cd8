// The English of Beplar's ultimate.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Сметаем всё! Включая продавца!': 'Everything must go! Clerk included!',
})
