// The English of Dashas in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  лучница: 'archer',
  Оптимизм: 'Optimism',
  'ПРОШЛОЕ: НЕ ПОМНЮ': 'PAST: NO IDEA',
  'Поглощено!': 'Absorbed!',
  'Дубль пять! Теперь без богинь!': 'Take five! And no goddesses this time!',
  'Падай ниц! Это вам не фотозона!': 'Bow down! This is not a photo spot!',
  'Версия сорок пять: я всегда была в этой гильдии.': 'Version forty-five: I was always in this guild.',
})
