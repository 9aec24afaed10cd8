import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'КРИСТАЛЬНЫЕ ВЕДОМОСТИ': 'THE CRYSTAL GAZETTE',
  '«Синий жулик! Левый сапог дороже!»': '"Blue crook! The left boot costs extra!"',
  РОЗЫСК: 'WANTED',
  НАГРАДА: 'REWARD',
  'ПРИМЕТЫ:': 'LOOK FOR:',
  'синие волосы': 'blue hair',
  '(или парик)': '(or a wig)',
  '«Вы видели этот парик?»': '"Have you seen this wig?"',
  пн: 'Mo',
  вт: 'Tu',
  ср: 'We',
  чт: 'Th',
  пт: 'Fr',
  сб: 'Sa',
  вс: 'Su',
  'Для Д. Не от К.': 'For D. Not Q.',
})
