// The English of the player's hero as a woman, in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'бейсболистка?': 'ballplayer?',
  ОПАСНА: 'DANGEROUS',
  'Кошелёк Пугригре. Теперь мой.': "Pugrigre's purse. Mine now.",
  'Великоват мяч.': 'Big for a ball.',
  'Это не урна! Это ящик для пожертвований!': "That's no bin! That's a collection box!",
  'Хорошая гильдия. Урн маловато.': 'Nice guild. Could use more bins.',
})
