// The English of Blipefor: her row, her traces and her rules.
import { addEnPhrases } from '../../../core/english/phrases.ts'
import { addEnDict } from '../../../core/english/record.ts'

// Translates her name, abilities, traces and the words that her rules send to the screen. Numbers
// are written out inside the sentences on both sides, so retuning a value such as the 15% theft
// means editing the Russian text, this key and its translation. The last group mixes labels and
// messages that the battle code uses, for example the name of the excess damage and the notice
// that a foe has no more time to lose.
addEnDict({
  Блипефор: 'Blipefor',
  'Мягкая лапа': 'Velvet Paw',
  'Одолжу минутку': 'Spare a Minute?',
  'Урон 200%. Если враг устоял, задерживает его ход на 15%, а ход босса на 8%, настолько же продвигает свой и получает 1 Блестяшку. Юмор +2.':
    "200% DMG. If the enemy survives, she delays its turn by 15%, a boss's by 8%, advances her own by as much and gains 1 Shiny. Humour +2.",
  'Обход карманов': 'A Round of Pockets',
  'Бьёт 5 раз по случайным врагам и ещё раз, вдвое сильнее, по самому крупному. Даёт 2 Юмора.':
    'Strikes random enemies 5 times and the largest once more, twice as hard. Gives 2 Humour.',
  'Выход через чёрный ход': 'Exit by the Cat Flap',
  'Уходит в Портал: ход заканчивается, а следующий продвигается на 50%. Возвращается с критическим ударом по самому крупному врагу: урон 320% и ещё 40% за Блестяшку. Лишний урон достаётся следующему. Юмор +3.':
    'Leaves through the Portal: the turn ends, and the next one is advanced by 50%. Returns with a CRIT on the largest enemy: 320% DMG and 40% more per Shiny. Excess DMG goes to the next. Humour +3.',
  'Глаз на ценное: урон по врагу с наибольшим HP +20%. Копит до 3 Блестяшек, каждая даёт +12% крит. урона. Налёт тратит их все.':
    'An Eye for Value: DMG to the enemy with the most HP +20%. Keeps up to 3 Shinies, each giving +12% CRIT DMG. The Heist spends them all.',
  'Осмотреть витрины': 'Window Shopping',
  'Блипефор начинает бой с 2 Блестяшками, её ход продвигается на 25%.':
    'Blipefor starts the battle with 2 Shinies and her turn advanced by 25%.',
  'Выписать расписку': 'Write a Receipt',
  'Сказать «мяу»': 'Say "Meow"',

  'Одна на память': 'One for a Keepsake',
  'После налёта остаётся 1 Блестяшка.': '1 Shiny is left after the Heist.',
  'Оценка на глаз': 'Appraised at a Glance',
  'Шанс крита по врагу с наибольшим HP +15%.': 'CRIT Rate against the enemy with the most HP +15%.',
  'Замок для честных': 'Locks Are for the Honest',
  'Удар налёта игнорирует 20% защиты.': 'The Heist ignores 20% of DEF.',
  'Коготок увяз': 'A Paw in the Till',
  'Навык наносит на 30% больше урона.': 'The Skill deals 30% more DMG.',
  'Буду через минуту': 'Back in a Minute',
  'Уход в Портал продвигает ход на 70% вместо 50%.': 'Entering the Portal advances her turn by 70% instead of 50%.',
  'Копия верна': 'A True Copycat',
  'Потайной карман': 'Secret Pocket',
  'Можно накопить 4 Блестяшки.': 'She can keep 4 Shinies.',
  'Претензий не имею': 'No Further Claims',
  'На один стол левее': 'One Table to the Left',
  'Удар налёта наносит на 40% больше урона.': 'The Heist deals 40% more DMG.',

  Блестяшки: 'Shinies',
  Налёт: 'Heist',
  Сдача: 'Change Due',
  'Больше не украсть': 'Nothing left to steal',
  'В другом измерении': 'In another dimension',
  'Зал проверяет карманы и хлопает!': 'The hall checks its pockets and claps!',
})

// The rules build this text with the rounded percentage, so 0.15 arrives as 15 in the slot. The
// sign in front is the typographic minus, not a hyphen, and has to be the same character in the
// rules and here.
addEnPhrases({ '−{n}% хода': '−{n}% of a turn' })
