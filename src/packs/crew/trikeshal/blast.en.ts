// The English of Trikeshal in the blast's film.
import { addEnDict } from '../../../core/english/record.ts'

// Takes in the card's class and stamp, the bubble, the subtitles and the quote. The hero's name,
// short and full, has its English in row.en.ts.
addEnDict({
  крестоносец: 'crusader',
  ЧЕСТЬ: 'HONOUR',
  'Это были мои удары!': 'Those hits were mine!',
  'Овощи полезны. Но не в лоб.': 'Vegetables are good for you. Just not in the face.',
  'Пей, маленький. Ну что же ты…': 'Drink up, little one. Oh, please…',
  'Расцвёл! Несите ему шапку!': 'It bloomed! Fetch it a hat!',
  'Запишите меня стеной. С цветком на подоконнике.': 'Put me down as a wall. With a flower on the sill.',
})
