// The English of Vaiho in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'жрица?': 'priestess?',
  Медицина: 'Medicine',
  ЛИЦЕНЗИЯ: 'LICENSED',
  'На осмотрик!': 'Teensy check-up!',
  'Чудо! Целая единица!': 'A miracle! One whole point!',
  'Укольчик маленький. Вставайте!': 'Just a teensy jab. Up you get!',
  'Пациентик здоров! Смотрите, как он от меня бежит.': 'My little patient is cured! Just look how he runs from me.',
})
