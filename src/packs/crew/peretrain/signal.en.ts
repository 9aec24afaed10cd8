import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'НАЙДИ ЛАЙДУТ': 'FIND LAIDUTH',
  'ВЫПУСК 9 · ПОИСК...': 'EPISODE 9 · SEARCHING...',
  'ПОБЕДА ПЕРЕТРАЙН: 9 ИЗ 9': 'PERETRAIN WINS: 9 OF 9',
  КАМ: 'CAM',
})
