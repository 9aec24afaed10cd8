import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ВЫПУСК МЕДФАКА · С ОТЛИЧИЕМ': 'MED SCHOOL · WITH HONOURS',
  '«Вас возьмёт любая больница!»': '"Any hospital would have you!"',
  '«В Бригевро! Там все больненькие».': '"Brigevro! They\'re all so poorly there."',
  'КЛИНИКА · ЯСЛИ': 'CLINIC · NURSERY',
  'Мамочка, папочка!': 'Mummy, Daddy!',
  'Пациентики меня обожают!': 'My little patients love me!',
})
