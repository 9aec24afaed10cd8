// The English of Grorax in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  архимаг: 'archmage',
  'ЗАКЛИНАНИЙ: ОДНО': 'SPELLS KNOWN: ONE',
  ГРОРАКС: 'GRORAX',
  'архимаг бывшей деревни магов': 'archmage of a former mage village',
  'Ожидаются осадки в виде замка!': 'Forecast: scattered castle!',
  'Полный… штиль…': 'Dead… calm…',
  'Девяносто баллов. И не подправляй!': 'Ninety points. And no corrections!',
  'Завтра ясно, днём вспышка. К вечеру меня несут.': 'Tomorrow: clear, one bright flash. By evening, somebody carries me.',
})
