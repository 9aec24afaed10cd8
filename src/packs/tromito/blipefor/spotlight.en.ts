// The English of Blipefor's turn.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Просто студентка. Просто еду. Хр-р...': 'Just a student. Just a bus ride. Just... zzz.',
  'Лекция окончена. Начинается выставка.': 'Class dismissed. The exhibition is open.',
  'Не украдено, а переставлено. Подпись: кошка.': 'Not stolen, rearranged. Signed: the cat.',
  'Расписка за ваше внимание: взято всё.': 'Receipt: your attention. Taken in full.',
  'Расписка: взят один поезд, с экипажем. Верну, когда надоест. Кошка.':
    'Receipt: one train, crew included. Will be returned once it bores me. The cat.',
})
