// The English of Vaiho in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'жрица?': 'priestess?',
  Медицина: 'Medicine',
  ЛИЦЕНЗИЯ: 'LICENSED',
  'Садитесь на осмотрик!': 'Sit! A teensy check-up!',
  'Укольчик маленький. Вставайте!': 'Just a teensy prick. Up you get!',
  'Пациентик здоров! Смотрите, как он от меня бежит.': 'All better, my little patient! Just look at him run from me.',
})
