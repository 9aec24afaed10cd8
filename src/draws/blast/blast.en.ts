// The English of the blast's film.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'КАРТА ИСКАТЕЛЯ': 'ADVENTURER CARD',
  'Класс: ': 'Class: ',
  'Стихия: ': 'Element: ',
  Ловкость: 'Agility',
  Магия: 'Magic',
  Интеллект: 'Intellect',
})
