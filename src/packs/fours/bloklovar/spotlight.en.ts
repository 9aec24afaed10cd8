// The English of Bloklovar's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  АРМРЕСТЛИНГ: 'ARM WRESTLING',
  'ещё раз!': 'again!',
  'Раз — проиграл. Бьёмся до трёх.': 'One: I lost. It is best of three.',
  'Зелень? Снята с соревнований.': 'Greens? Disqualified.',
  'Раз. Два уже не понадобилось.': 'One. There was no need for two.',
  'Сожми кулак. Палец снаружи. Всё, ты тоже финалист.': 'Make a fist. Thumb outside. There, now you are a finalist too.',
})
