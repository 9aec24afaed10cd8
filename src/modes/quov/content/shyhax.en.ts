// The English of shyhax.ts.
import { addEnDict } from '../../../core/english/record.ts'

// Registers the English for the names and effect texts of one set of blessings, as pairs from a
// Russian string to its English wording. The Russian string is itself the key, with no id between
// them, and each amount is written out as plain text in both languages rather than filled in from
// the effect data. The wording also fixes the edge at half HP: "half HP or less" takes in a hero
// at exactly 50%, while "less than 50%" and "drops below half" leave that hero out. Grit, Energy,
// ATK and DMG are the terms that recur.
addEnDict({
  'Синяк на память': 'A Bruise to Keep',
  'Получив удар, герой получает боевой дух +1.': 'After a blow the hero gains Grit +1.',
  'Сквозь зубы': 'Through Clenched Teeth',
  'Пока HP героя не выше половины, его атака +20%.': 'While a hero has half HP or less, their ATK is +20%.',
  'Пластырь крест-накрест': 'Two Plasters, Crossed',
  'В конце своего хода герой, у которого меньше 50% HP, лечится на 8% макс. HP.':
    'At the end of their turn a hero with less than 50% HP heals 8% of Max HP.',
  'Толстая кожа': 'Thick Skin',
  'Отряд получает на 6% меньше урона.': 'The party takes 6% less DMG.',
  'Кто толкается?': 'Who Is Pushing?',
  'Получив удар, герой получает 5 энергии.': 'After a blow the hero gains 5 Energy.',
  'Рукава закатаны': 'Sleeves Rolled Up',
  'Отряд начинает бой с прибавкой боевого духа +5.': 'The party starts a battle with Grit +5.',
  'Локоть к локтю': 'Elbow to Elbow',
  'Удар врага по герою даёт всему отряду боевой дух +1.': 'When an enemy strikes a hero, the whole party gains Grit +1.',
  'Красная черта': 'The Red Line',
  'Пока HP героя не выше половины, его шанс крита +18%.': 'While a hero has half HP or less, their CRIT Rate is +18%.',
  'Ещё один рывок': 'One More Push',
  'Когда HP героя впервые за бой падает ниже половины, он получает боевой дух +8.':
    'When a hero first drops below half HP in a battle, they gain Grit +8.',
  'Я ещё стою': 'Still Standing',
  'Когда HP героя впервые за бой падает ниже половины, он лечится на 25% макс. HP и получает 50% макс. энергии.':
    'When a hero first drops below half HP in a battle, they heal 25% of Max HP and gain 50% of Max Energy.',
  'Счёт к вечеру': 'The Evening Bill',
  'Победа над врагом даёт отряду боевой дух +4.': 'Defeating an enemy gives the party Grit +4.',
  'В самую давку': 'Into the Crush',
  'В начале своего хода герой получает боевой дух +2.': 'At the start of their turn a hero gains Grit +2.',
})
