// The English of Veklaith's picture.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Архив поезда': "The Train's Archive",
  'Постель на полу': 'Bed on the Floor',
  'Изголовье каждый вечер на новом месте. Всегда в сторону моря.':
    'The pillow in a new place every evening. Always toward the sea.',
  'Старый терминал': 'Old Terminal',
  'Личный запрос один, ежедневный: таблица приливов. Домашняя.': 'One private query, daily: the tide table. From home.',
  'Полка под потолком': 'Top Shelf',
  'Восемь лет таблиц. Сплошные нули: море под замком, без движения.':
    'Eight years of tables. All zeros: the sea under lock, no movement.',
  Иллюминатор: 'Porthole',
  'Во вторник в сводке новое: прилив. На два пальца, без ключа.':
    'On Tuesday, news in the bulletin: a tide. Two fingers high, without the key.',
  'Копьё у стены': 'Spear by the Wall',
  'Первая мысль: взлом. Ночь в дверях, с оружием, и никого.':
    'First thought: a break-in. A night in the doorway, under arms, and nobody.',
  'Водяной змей': 'Water Serpent',
  'Сверка времени: прилив в 19:40, ужин, мой первый смех. Записано.':
    'A check of the times: tide at 19:40, supper, my first laugh. Noted.',
})
