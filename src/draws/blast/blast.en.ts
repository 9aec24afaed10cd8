// The English of the blast's film.
import { addEnDict } from '../../core/english/record.ts'

addEnDict({
  'КАРТА ИСКАТЕЛЯ': 'ADVENTURER CARD',
  'Класс: ': 'Class: ',
  'Стихия: ': 'Element: ',
  Ловкость: 'Agility',
  Магия: 'Magic',
  Интеллект: 'Intellect',
  'Чистая сотня! Жаль, ты уже не слышишь.': "A perfect hundred! Pity you're out cold.",
  'Над замком ясно. К вечеру ожидаюсь я.': 'Clear skies over the castle. By evening, expect me.',
  'вступает в отряд': 'joins the squad',
  'ДОСКА ЗАДАНИЙ': 'QUEST BOARD',
})
