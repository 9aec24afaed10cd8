// The English of Bigar's entrance.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Лейтенант Бигар! Багажа почти нет: семь мечей. Восьмой последний, честно.':
    'Lieutenant Bigar! Hardly any luggage: seven swords. The eighth is the last, honest.',
})
