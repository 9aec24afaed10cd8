// The English of what the bosses shout.
import { addEnDict } from '../../../core/english/record.ts'

// The keys are the Russian texts themselves, so rewording one where it is used means changing it
// here too. Besides shouts they include names of effects, such as 'Холод эха' from the echo's
// chill and 'Удержание' from `foeFx`, and of an act, 'Ксевора'.
addEnDict({
  Пробуждение: 'Awakening',
  'Холод эха': 'Chill of the Echo',
  'Приказ к атаке': 'Order to Attack',
  Удержание: 'Held',
  'Пробуждение! Горванел в ярости!': 'Awake! Gorvanel is furious!',
  'Габеску готовит огонь на подавление!': 'Gabesku is readying suppressive fire!',
  'Трикешал зовёт гарнизон!': 'Trikeshal is calling the garrison!',
  'Браккум бьёт землю! Отойдите!': 'Brakkum is pounding the ground! Get back!',
  'Тресодрун выпускает манипуляторы!': 'Tresodrun is releasing its manipulators!',
  'Протокол подавления! Уходите из круга!': 'Suppression protocol! Leave the circle!',
  'Холодный приговор! Пробейте Эхо!': 'A cold verdict! Break the Echo!',
  'Холодный приговор! Пробейте Трирасом!': 'A cold verdict! Break Trirasom!',
  Ксевора: 'Xevora',
  'Трирасом, Ксевора! Лезвия взрываются!': 'Trirasom, Xevora! The blades are bursting!',
  'Большая свинка-копилка! Догоните её!': 'The big piggy bank! After it!',
  'Большая свинка-копилка убежала': 'The big piggy bank got away',
})
