// The English of Drahubrem's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ЦЕЛЬ: РОЗОВАЯ': 'TARGET: PINK',
  'ЦЕЛЬ: КОШКА': 'TARGET: CAT',
  'ЦЕЛЬ: ПЛАБРОМ': 'TARGET: PLABROM',
  'СНЕЖНАЯ СТРАНА · ПЕРЕИЗДАНИЕ': 'LAND OF SNOW · NEW EDITION',
  'Параграф семь: уши к досмотру.': 'Paragraph seven: present all ears.',
  'Кто-то купил!.. А, это я купила.': 'Somebody bought one! Oh. That was me.',
  'Отзыв честный. Писала не я. Почти.': "An honest review. I didn't write it. Much.",
  'Параграф пять: отзывы сдавать мне. Неизвестному автору передам.':
    'Paragraph five: hand all reviews to me. I shall pass them on to the unknown author.',
})
