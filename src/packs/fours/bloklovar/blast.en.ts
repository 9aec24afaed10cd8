// The English of Bloklovar in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'кулачный боец': 'fist fighter',
  'ОВОЩИ НЕ ЕСТ': 'EATS NO GREENS',
  'Ничья?': 'A draw?',
  'Раз. Два. Три. Просил же: без гарнира.': 'One. Two. Three. I did say no side salad.',
  'Сильнее! И, если можно, с хрустом!': 'Harder! And with a crunch, please!',
  'Раз — гильдия. Два — обед. Салат вычеркнуть.': 'One: the guild. Two: lunch. Strike out the salad.',
})
