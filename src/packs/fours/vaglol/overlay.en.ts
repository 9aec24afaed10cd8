// The English of overlay.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Holds the English of the tag and the explanations in overlay.ts, each under its exact Russian
// text. The arrow's own name is translated in row.en.ts instead.
addEnDict({
  'Стрела 2': 'Arrow 2',
  'Пока есть Тетива, атака всех союзников выше.': 'While a Bowstring holds, all allies have more ATK.',
  'Ещё не вернулась: обычная атака не усилена.': 'Not back yet: the basic attack is not enhanced.',
  'Следующая обычная атака усилена.': 'The next basic attack is enhanced.',
  'В конце хода союзника одна Тетива слабеет.': "One Bowstring goes slack at the end of an ally's turn.",
  'Действует, пока есть Тетива.': 'Lasts while a Bowstring holds.',
})
