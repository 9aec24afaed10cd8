import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ЗВЁЗДНЫЙ РЫЦАРЬ': 'THE STAR KNIGHT',
  'РЕЙТИНГ 11,8%': 'RATINGS: 11.8%',
  ОБЪЕЗДНАЯ: 'THE BYPASS',
  'РЕМОНТ: 500': 'REPAIRS: 500',
  'ОПЛАЧЕНО. Г.': 'PAID. G.',
})
