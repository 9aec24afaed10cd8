// What a run says while it is played.
import { addEnPhrases } from '../../core/english/phrases.ts'
import { addEnDict } from '../../core/english/record.ts'

// Holds the English of the lines that a run shows, keyed by the Russian text. Fixed lines go into
// the dictionary whole, numbers included, and lines with changing parts go into the phrases. The
// line with +40 repeats NO_CHOICE of queue.ts, so the two must change together.
addEnDict({
  'Победить 5 врагов в Зебрер': 'Defeat 5 enemies in Zebrer',
  'Уже использовано.': 'Already used.',
  'Капсула восстановления: отряд вылечен на 30%': 'Recovery pod: the party is healed by 30%',
  'Выбирать больше нечего: +40 фрагментов': 'Nothing left to choose from: +40 fragments',

  'Победа в бою': 'Battle won',
  'Элита повержена': 'Elite defeated',
  'Награда за элиту': 'Elite reward',
  'Покупка у Кайскин': 'Bought from Kaiskyn',

  'Купить благословение 1★': 'Buy a 1★ blessing',
  'Купить диковину': 'Buy a curio',
  'Усилить 2 случайных благословения': 'Enhance 2 random blessings',
  'Воскресить павших': 'Revive the fallen',
  'Усилить выбранное благословение': 'Enhance a blessing of your choice',
  'Забрать вклад из Банка времени': 'Collect your deposit from the Time Bank',

  'Усилено благословений: 2': 'Blessings enhanced: 2',
})

// A letter in braces takes the same part on both sides: «X» and 20 in the sale line become "X" and
// +20.
addEnPhrases({
  'Диковина «{a}» сломалась.': 'The curio "{a}" has broken.',
  'Диковина «{a}» подняла павших.': 'The curio "{a}" has raised the fallen.',
  'Диковина: {a}': 'Curio: {a}',
  'Резонанс Пути открыт: «{a}». В бою он копит энергию, клавиша F.':
    'Path resonance unlocked: "{a}". It charges in battle; press F.',
  'Открыт Путь «{a}» в Зебрер': 'The Path "{a}" is open in Zebrer',
  'Продано: «{a}», +{b} фрагментов': 'Sold: "{a}", +{b} fragments',
})
