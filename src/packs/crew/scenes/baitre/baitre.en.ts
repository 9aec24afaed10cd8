// The English of the combos of the party from Baitre.
import { addEnDict } from '../../../../core/english/record.ts'

// The keys repeat the spoken lines of this folder's films letter for letter. A line reworded in a
// film needs the same change in its key here, or the two no longer match.
addEnDict({
  'Чудо! Мокрое, но чудо!': 'A miracle! Damp, but a miracle!',
  'Замёрзло. Чисто случайно.': 'It froze. Purely by accident.',
  'Будьте добры, прямо в меня!': 'Right at me, if you please!',
  'Ожидается прямое попадание!': 'Forecast: a direct hit!',
  'Все удары — мне, пожалуйста!': 'All blows to me, please!',
  'Благословляю! В долг!': 'You are blessed! On credit!',
  'Мана сама перетекла. Случайно.': 'The mana just leaked. By accident.',
  'Ожидаются свет и грохот!': 'Expect light and thunder!',
})
