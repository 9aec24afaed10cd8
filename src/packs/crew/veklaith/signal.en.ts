import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'БАЗА ДАННЫХ ЭКСПРЕССА': 'EXPRESS DATABANK',
  'записей:': 'records:',
  ОТПРАВЛЕНИЕ: 'DEPARTURES',
  ГРЕТАКС: 'GRETHAX',
  МАСКИ: 'MASKS',
  'КУДА УГОДНО': 'ANYWHERE',
  ОТМЕНЁН: 'CANCELLED',
  ПОСАДКА: 'BOARDING',
})
