import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  ВРОФЕТА: 'VROFETHA',
  'НАЙДЁМ КОТА': 'WE FIND CATS',
  'ИЛИ ОТОМСТИМ': 'OR GET EVEN',
  'БЫЛА БЫ ЦЕНА!': 'FOR A PRICE!',
  'ТЕЛ. 2-15-33': 'CALL 2-15-33',
  '140 КМ/Ч': '140 KM/H',
  'НОВОСТИ ЛАЙКЛОКС': 'LAIKLOX NEWS',
  'ВОДИТЕЛЬ БЕЗ ПРАВ СНОВА ОТОРВАЛСЯ ОТ ПОГОНИ   ': 'DRIVER WITHOUT A LICENCE OUTRUNS THE POLICE AGAIN   ',
})
