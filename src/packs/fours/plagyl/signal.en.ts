import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'ещё!': 'more!',
  донат: 'a tip',
  'Плагил!!': 'Plagyl!!',
  '● ЭФИР': '● LIVE',
  'ПЕРЕУЛОК: БЕЗ ЦЕНЗУРЫ': 'THE ALLEY: UNCENSORED',
  'СТОЙ!': 'STOP!',
})
