// The English of the combos of Mabreska and Brigevro.
import { addEnDict } from '../../../../core/english/record.ts'

// The keys must equal the lines of this folder's films to the letter. That includes the misspelt
// катаклизьму, which the fireball film spells the same way: correcting it on one side alone would
// break the match.
addEnDict({
  'Раз, два! Братец, сцену!': 'One, two! Brother, my stage!',
  'Шапки на уши. Будет громко.': 'Hats over your ears. This gets loud.',
  'Тихо. Гашу последнюю лампу.': 'Hush. The last lamp goes out.',
  'Многоуважаемый враг... Огонь.': 'Most esteemed enemy... Fire.',
  'Объявляю катаклизьму!': 'I declare a cattaclism!',
  'А теперь всем по укольчику.': 'And now a teeny jab for everyone.',
  'Параграф пять: цели опознаны.': 'Paragraph five: targets identified.',
  'Свежий номер! Ветер — за доплату.': 'Fresh issue! The wind costs extra.',
  'Окажите любезность... Огонь!': 'If you would be so kind... Fire!',
  'Есть огонь. С доставкой!': 'One fire, coming right up!',
  'Великий Мрак велит: робота!': 'The Great Gloom demands: robot!',
  'Тресодрун просит всех отойти.': 'Tresodrun asks you all to step back.',
})
