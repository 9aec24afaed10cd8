// The English of the combos' films.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Давно не виделись... наставник.': 'It has been a long time... Master.',
  'Луна прольёт свет на правду.': 'The moon will shed light on the truth.',
  'Помни, Бигар: сначала думай, потом делай.': 'Remember, Bigar: think first, then act.',
  'Генерала можно не беспокоить!': 'No need to trouble the general!',
  'Греглайр? А я знала, что ты не в архиве.': 'Greglair? I knew you were not in the archive.',
  'Удар наудачу!': 'A shot in the dark!',
  'Не бойтесь.': 'Do not be afraid.',
  'Прими-ка витаминку.': 'Here, take a vitamin.',
  'Госпожа Бетот, тоже бессонная ночь?..': 'Lady Bethoth, a sleepless night for you too?',
  'Именем и волей Хужизу...': 'In the name and by the will of Huzhyzu...',
  НОША: 'BURDEN',
})
