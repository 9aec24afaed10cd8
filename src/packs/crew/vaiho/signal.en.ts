import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ВЫПУСК МЕДФАКА · С ОТЛИЧИЕМ': 'MED SCHOOL · WITH HONOURS',
  '«Вас возьмёт любая больница!»': '"Any hospital would have you!"',
  '«В Бригевро! Там все больненькие».': '"Brigevro! They\'re all so poorly there."',
  'КЛИНИКА · ЯСЛИ': 'CLINIC · NURSERY',
  'Мама, папа!': 'Mum, Dad!',
  'Я вас лечу!': 'I cure you!',
})
