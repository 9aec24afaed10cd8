// The English of what the kits share.
import { addEnDict } from '../../../core/english/record.ts'

// The keys repeat the Russian literals of routines.ts and tools.ts letter for letter, such as
// 'Нокаут' and 'Глаз бури', so whoever rewords a name there has to change its key here too.
addEnDict({
  Нокаут: 'Knockout',
  'Дверь не заперта': 'Door Left Unlocked',
  'Фатальная ошибка': 'Fatal Error',
  'Уязвимость переехала': 'Weakness moved on',
  Кандалы: 'Shackles',
  Гиноид: 'Gynoid',
  'Гиноид Плабром': 'Plabrom Gynoid',
  'Кейс на предохранителе': 'Case with the Safety On',
  'Глаз бури': 'Eye of the Storm',
  'Неизбежный финал': 'Inevitable Finale',
  'Снег за воротник': 'Snow Down the Collar',
  крит: 'CRIT',
  'крит. урон': 'CRIT DMG',
  'Драхубрем: Слабые места: список': 'Drahubrem: Weak Points: a List',
  'Слово имеет хвост+': 'The Word Has a Tail+',
})
