// The English of row.ts and rules.ts.
import { addEnDict } from '../../../core/english/record.ts'

addEnDict({
  'Удар битой': 'Bat Swing',
  Посторонись: 'Mind Your Back',
  'Груз прибыл': 'Cargo Has Arrived',
  'За каждое пробитие уязвимости врага атака повышается на 20%, не больше двух раз за бой.':
    'Each Weakness Break raises ATK by 20%, at most twice in a battle.',
  'Обход вагонов': 'Round of the Cars',
  'Все союзники восстанавливают 15% макс. HP.': 'All allies restore 15% of Max HP.',
  'Показать бирку': 'Show the Tag',
  'Молча смотреть': 'Stare in Silence',
  'Разгон 1': 'Momentum 1',
  'Без очереди': 'Skipping the Queue',
  'В начале боя восстанавливает 15 энергии.': 'Restores 15 Energy at the start of battle.',
  'Крепкая упаковка': 'Sturdy Packaging',
  'Каждое усиление таланта повышает и защиту на 10%.': 'Each boost of the Talent raises DEF by 10% too.',
  'Не кантовать': 'This Side Up',
  'Навык и абсолютная техника наносят пробитым врагам на 25% больше урона.':
    'The Skill and the Ultimate deal 25% more DMG to broken enemies.',
  'Ярлык без имени': 'A Nameless Label',
  'Сразив врага абсолютной техникой, восстанавливает 10 энергии.':
    'Restores 10 Energy after defeating an enemy with the Ultimate.',
  'Сдано под роспись': 'Signed For',
  'Пробив уязвимость врага, восстанавливает 5% макс. HP.': 'Restores 5% of Max HP after breaking a Weakness.',
  'Верхняя полка': 'Upper Berth',
  'Вес брутто': 'Gross Weight',
  'Шанс крита по пробитым врагам +25%.': 'CRIT Rate against broken enemies +25%.',
  'Груз пошёл дальше': 'The Cargo Moves On',
  'Адресат найден': 'Addressee Found',
  'Усиление таланта приходит и за сражённого врага.': 'Defeating an enemy brings the boost of the Talent too.',
})
