// The English of automaton.ts.
import { addEnDict } from '../../english/record.ts'

// The module exports nothing: importing it runs this call, and that is its whole effect. Single
// words such as «Ловчий» stand as bare keys because Cyrillic letters are valid in identifiers,
// while a space, hyphen or full stop calls for quotes. A name that also occurs inside a sentence
// is translated twice: "Hunter" is one entry and "The Hunter picks up the scent!" another, so a
// new name has to be carried into both. The same goes for the bear, whose move and warning both
// speak of the cannon.
addEnDict({
  'Будка-обходчик': 'Patrol Cabinet',
  'Красный свет': 'Red Light',
  'Опустить шлагбаум': 'Lower the Barrier',
  'Пропускает только вагонетки. Вагонеток нет двенадцать лет.':
    'Lets only mine carts through. There have been no carts for twelve years.',
  'Подбиратель болтов': 'Bolt Collector',
  Наехать: 'Run Over',
  'Хвостовая пила': 'Tail Saw',
  'Собирает упавшие болты. Если болты не падают, помогает им.':
    'Collects bolts that have fallen. When none fall, it lends a hand.',
  Смазчик: 'Oiler',
  'Горячее масло': 'Hot Oil',
  'Масло на пол': 'Oil on the Floor',
  Скользко: 'Slippery',
  'Смазывает всё, что скрипит. Люди, по его данным, скрипят.': 'Oils whatever creaks. According to its data, people creak.',
  Ловчий: 'Hunter',
  'Зубчатый клинок': 'Toothed Blade',
  'Взять след': 'Pick Up the Scent',
  'Ловчий берёт след!': 'The Hunter picks up the scent!',
  Догнать: 'Catch Up',
  Свисток: 'Whistle',
  'Построен искать потерявшихся шахтёров. Всех нашёл, а приказ остался.':
    'Built to look for lost miners. It found them all; the order remained.',
  'Жестяной медведь': 'Tin Bear',
  'Лапа на довольствии': 'Paw on Rations',
  'Зарядить пушку': 'Load the Cannon',
  'Медведь заряжает наплечную пушку! Пробейте его.': 'The bear loads its shoulder cannon! Break it.',
  Салют: 'Salute',
  Присесть: 'Sit Down',
  'Стоит на учёте в гарнизоне: банка масла в день, ведро угля по праздникам.':
    'On the garrison books: a can of oil a day, a bucket of coal on holidays.',
})
